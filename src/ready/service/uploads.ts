export interface Upload {
  /** "local" for a file of this phone. */
  fileType: string;
  status: number;
}

const done = 3;

/** What still has to be shown of a list of uploads: a file of the phone's own goes once it has arrived. */
export const pending = <Entry extends Upload>(uploads: readonly Entry[]) =>
  uploads.filter(({ fileType, status }) => fileType !== 'local' || status !== done);
