/** What host and cloud answered at one start, in order, by the address that was asked. */
export type Answers = Record<string, unknown[]>;

/** The answer of the cloud as the network brings it. */
export interface CloudAnswer {
  status: number;
  headers: [string, string][];
  text: string;
}

/** Everything that a module needs to be started again without the stand-in world. */
export interface Start {
  entry: string;
  launch: object;
  /** The names of the host app's native modules. */
  hostModules: string[];
  answers: Answers;
}

/** The questions of a start differ from one time to the next in what stands behind the address. */
export const addressOf = (question: string) => question.split('?')[0];
