export type ManseErrorCode = 'range' | 'lunarRange' | 'termRange' | 'noLeapMonth' | 'noMonth' | 'noDay';

/** Input the engine can't compute; the message is Korean in every language. */
export class ManseError extends RangeError {
  override readonly name = 'ManseError';
  readonly code: ManseErrorCode;

  constructor(code: ManseErrorCode, message: string) {
    super(message);
    this.code = code;
  }
}
