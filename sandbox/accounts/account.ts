export type Address = {
  street: string;
  street2: string;
  city: string;
  state: string;
  zip: string;
};

export type Like = { boatId: number; time: number };

export type SavedSearch = {
  id: string;
  type: string;
  name: string;
  savedDate: string;
  search: { path: string; bodyParams?: unknown };
};

export type Account = {
  sub: string;
  email: string;
  /** Absent: the account signs in through its provider alone. */
  password?: string;
  provider?: 'Google';
  confirmed: boolean;
  /** The person's id in the inbox and as a seller. */
  contactId: number;
  firstname: string;
  lastname: string;
  phone: string;
  address?: Address;
  installation?: unknown;
  likes: Like[];
  searches: SavedSearch[];
  session: {
    /** Seconds that new tokens live. */
    lifetime: number;
    /** Id and refresh tokens with an `order` up to these values are no longer valid. */
    idEnded: number;
    refreshEnded: number;
    /** The `order` of each refresh token that was revoked individually. */
    revoked: Set<number>;
  };
};

export function emptyAccount(sub: string, email: string, contactId: number): Account {
  return {
    sub,
    email,
    confirmed: false,
    contactId,
    firstname: '',
    lastname: '',
    phone: '',
    address: { street: '', street2: '', city: '', state: '', zip: '' },
    likes: [],
    searches: [],
    session: { lifetime: 3600, idEnded: 0, refreshEnded: 0, revoked: new Set() },
  };
}
