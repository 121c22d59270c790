/** A failed service call. Its message is a whole sentence that screens show as it is. */
export class ApiError extends Error {
  override readonly name = 'ApiError';

  /** Status 0 means that the call failed on the device. */
  constructor(
    message: string,
    readonly status = 0,
    readonly code = 'request_failed',
  ) {
    super(message);
  }
}

/** A change of account ends whatever was under way; nobody needs to read about it. */
export const accountChanged = (message = 'Your account changed. Please reopen this screen.') => new ApiError(message, 0, 'account_changed');
export const isAccountChange = (error: unknown) => error instanceof ApiError && error.code === 'account_changed';

export const signedOut = () => new ApiError('Please sign in to continue.', 401, 'signed_out');

export const sessionLost = () => new ApiError('Your session could not be restored. Please sign in again.', 401, 'session_failed');

export const unreachable = () => new ApiError('Could not reach Tembari. Check your connection and try again.', 0, 'network');
