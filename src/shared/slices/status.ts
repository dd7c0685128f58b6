/** How the last step of a slice went; every slice carries it beside its own fields. */
export type Status = { errors: boolean; success: boolean; message: string; isWorking: boolean };

export const IDLE: Status = { errors: false, success: false, message: '', isWorking: false };
export const WORKING = { errors: false, success: false, isWorking: true };
export const SUCCEEDED = { errors: false, success: true, isWorking: false };

export const failedWith = (failure: unknown): Status => ({
  errors: true,
  success: false,
  message: failure instanceof Error ? failure.message : String(failure ?? ''),
  isWorking: false,
});
