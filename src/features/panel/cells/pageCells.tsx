import type { NodeProps, OwnStanding } from '../page/useNode';
import { CellRow } from './CellRow';
import { TileCell } from './TileCell';

// Cells that say nothing of the device themselves: each leads to a page of its own.

export const AlarmTimeCell = (cell: NodeProps) => (
  <CellRow cell={cell} glyph="bell" title="alarm_alarm" leadsOn to="AlarmSetting" />
);

export const TravelTimeCell = (cell: NodeProps) => (
  <CellRow cell={cell} glyph="doorWay" title="travelsetting_travel" leadsOn to="TripTimeSetting" />
);

export const TimeZoneCell = (cell: NodeProps) => (
  <CellRow cell={cell} glyph="globe" title="time_zone" to="TimeZonePage" />
);

export const VolumeCell = (cell: NodeProps) => (
  <CellRow cell={cell} glyph="volume" title="voice_volume" offline="grey" to="VoiceVolumePage" />
);

export const GuideCell = (cell: NodeProps) => (
  <CellRow cell={cell} glyph="guide" title="start_guild" to="StartGuild" />
);

export const CountdownCell = (cell: NodeProps) => (
  <TileCell cell={cell} glyph="countdown" title="countdown_title" to="SetCountdown" />
);

export const TimingCell = (cell: NodeProps) => (
  <TileCell cell={cell} glyph="clock" title="timing_title" to="TimingList" />
);

export const ConsumablesCell = (cell: NodeProps) => (
  <TileCell cell={cell} glyph="brush" title="message_title" to="ConsumableList" />
);

export const QuietHoursCell = (cell: NodeProps) => (
  <TileCell cell={cell} glyph="moon" title="no_disturbing" offline="grey" to="NoDisturbingSetting" />
);

export const MessageCell = ({ offline, ...cell }: NodeProps & OwnStanding) => (
  <TileCell cell={cell} offline={offline} glyph="message" title="message_title" to="MessageList" />
);

/** The same for products that are not asked while they are away. */
export const DeviceMessageCell = (cell: NodeProps) => <MessageCell {...cell} offline="grey" />;
