/*
 * Shows a small version of the camera's preview picture and opens the host's page for choosing
 * another. The answers of the device and of the host pass through previewOf, so that the cell
 * deals with one form only. What the host's page returns goes to tellNewer instead of causing
 * another read.
 */
import { StyleSheet } from 'react-native';
import { host } from '../../../../core/bridge/operations';
import { Image } from '../../../../core/ui/Image';
import { deviceCalls } from '../../deviceCalls';
import { Value } from '../../page/Note';
import type { NodeProps } from '../../page/useNode';
import { launchedDevice } from '../../panel';
import { CellRow } from '../CellRow';
import { useTold } from '../useTold';

/** The picture that stands for the camera in the host's lists. Type 1 is one that the camera takes by itself. */
interface Preview {
  /**
   * Type 2 is a picture that was chosen, whose address comes with the answer; for type 1 the host
   * is asked for the address.
   */
  type: '1' | '2';
  uri?: string;
}

const channel = () => ({ deviceId: launchedDevice().deviceId, channelId: '0' }) as const;

async function previewOf(isAutomatic: boolean, chosen: unknown): Promise<Preview> {
  if (!isAutomatic) return { type: '2', uri: String(chosen ?? '') };
  // A failure here costs only the picture. The type is still known, so the host's page opens with
  // the right one.
  return { type: '1', uri: await host.getAutoPreview({ ...channel(), type: '0' }).catch(() => undefined) };
}

async function readPreview() {
  const { picType, pic } = await deviceCalls.call('GetPreviewPicInfo');
  // The device and the host count differently: the device says automatic with 0, the host with 1.
  // String() accepts the value as a number or as text.
  return previewOf(String(picType) === '0', pic);
}

/** Shows it, and leads to the host's page where the user chooses another. */
export function PreviewCell(cell: NodeProps) {
  const { told, tellNewer, ...reading } = useTold(readPreview);

  // The default steps in while nothing has been read, so the page can be opened without an answer
  // from the camera.
  async function open({ type }: Preview = { type: '1' }) {
    const chosen = await host.gotoPreviewSettingPage({ ...channel(), type });
    // Without an answer from the host's page the cell keeps what it shows.
    if (chosen) tellNewer(await previewOf(String(chosen.type) === '1', chosen.url));
  }

  return (
    <CellRow
      cell={cell}
      glyph="film"
      title="devicepreview"
      value={<Value of={reading}>{told?.uri && <Image uri={told.uri} style={styles.picture} />}</Value>}
      onPress={() => open(told).catch(() => undefined)}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 64, height: 36, borderRadius: 5 } });
