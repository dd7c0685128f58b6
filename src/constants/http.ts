/** Gives the number of a name and the name of a number. */
export enum HTTP_STATUS {
  OK = 200,
  BAD_REQUEST = 400,
  UNAUTHORIZED = 401,
  FORBIDDEN = 403,
  NOT_FOUND = 404,
  INTERNAL_SERVER_ERROR = 500,
  SERVICE_UNAVAILABLE = 503,
}

/** The `status` of answers that come in an envelope. */
export const API_STATUS = { SUCCESS: 'success', ERROR: 'error' } as const;

export const CF_HEADER_KEYS = {
  ACCESS_CLIENT_ID: 'CF-Access-Client-Id',
  ACCESS_CLIENT_SECRET: 'CF-Access-Client-Secret',
} as const;
