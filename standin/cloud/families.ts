import * as app from './app';
import * as cards from './cards/cards';
import * as deviceMessages from './deviceMessages';
import * as devices from './devices';
import * as groups from './groups';
import * as homes from './homes/homes';
import * as messages from './messages';
import * as orders from './orders/orders';
import * as panels from './panels';
import * as payments from './payments/payments';
import * as people from './people';
import * as plans from './plans/plans';
import * as protection from './protection/protection';
import * as shares from './shares/shares';
import * as snapshots from './snapshots/snapshots';

/** Every family of cloud calls; its name here is that of its drawer in the cloud's state. */
export const families = {
  app,
  cards,
  deviceMessages,
  devices,
  groups,
  homes,
  messages,
  orders,
  panels,
  payments,
  people,
  plans,
  protection,
  shares,
  snapshots,
};
