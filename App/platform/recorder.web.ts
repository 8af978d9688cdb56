/** What the app asked of the phone where a browser has nothing that could do it. */
export interface DeviceCall {
  name: string;
  args: unknown[];
}

/** What a page can say that the phone would answer. */
export interface DeviceAnswers {
  launchParams?: Record<string, unknown>;
  pushToken?: string;
  screenReader?: boolean;
}

declare global {
  var qumoCalls: DeviceCall[];
  var qumoDevice: DeviceAnswers | undefined;
}

const KEPT = 500;

globalThis.qumoCalls = [];

export function record(name: string, ...args: unknown[]): void {
  globalThis.qumoCalls.push({ name, args });
  if (globalThis.qumoCalls.length > KEPT) globalThis.qumoCalls.shift();
}

export const deviceAnswers = (): DeviceAnswers => globalThis.qumoDevice ?? {};
