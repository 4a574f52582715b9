import { garageDoor } from './garageDoor';
import { panTiltCamera } from './panTiltCamera';
import type { Product, ProductNode } from './product';
import { readingLamp } from './readingLamp';
import { robotVacuum } from './robotVacuum';

/** Where two kinds have something by the same number, the later one's counts. */
const kinds: Product[] = [robotVacuum, garageDoor, panTiltCamera, readingLamp];

const nodesIn = (nodes: ProductNode[]): ProductNode[] =>
  nodes.flatMap((node) => [node, ...nodesIn(node.children ?? [])]);

const cells = nodesIn(kinds.flatMap(({ pages }) => pages.flatMap(({ nodes }) => nodes))).filter(
  ({ component }) => !component.startsWith('ba-'),
);

/** A device that has, does and shows all that any other can. */
export const everyKind = {
  thingModel: {
    properties: kinds.flatMap(({ thingModel }) => thingModel.properties),
    services: kinds.flatMap(({ thingModel }) => thingModel.services),
    events: readingLamp.thingModel.events,
  },
  values: Object.assign({}, ...kinds.map(({ values }) => values)),
  services: Object.assign({}, ...kinds.map(({ services }) => services)),
  texts: Object.assign({}, ...kinds.map(({ texts }) => texts)),
  details: robotVacuum.details,
  functions: panTiltCamera.functions,
  voices: robotVacuum.voices,
  rights: readingLamp.rights,
} satisfies Partial<Product>;

/** One cell of each component. It bears that one's name, since two kinds may name theirs alike. */
export const everyCell: ProductNode[] = [
  ...new Map(cells.map((cell) => [cell.component, { ...cell, id: cell.component }])).values(),
];
