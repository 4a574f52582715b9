/** Thrown by a call of the stand-in cloud; its reply goes to the caller as it is. */
export class Refusal {
  constructor(readonly reply: { code: number; desc?: string }) {}
}

/** Ends a call with another code than success. */
export function refuse(code: number, more: Record<string, unknown> = {}): never {
  throw new Refusal({ code, ...more });
}

/** Ends a call of the homes, which refuse inside a successful reply. */
export const refuseByFlag = (errFlg: string): never => refuse(10000, { data: { errFlg } });
