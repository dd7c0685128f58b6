/** One boat of the sandbox, in one form. Answers of every kind are drawn from it. */
export type Boat = {
  id: number;
  make: string;
  model: string;
  year: number;
  /** "power-center", "sail-sloop", "small-kayak" … */
  boatClass: string;
  condition: 'new' | 'used';
  lengthFt: number;
  beamFt: number;
  draftFt: number;
  /** Dollars. Absent: the price is hidden. */
  price?: number;
  /** Dates are days, "2026-12-25". */
  priceDrop?: { amount: number; date: string };
  published: string;
  status: 'active' | 'pending' | 'removed';
  /** Absent: only the country is known. */
  place?: Place;
  seller: Seller;
  phone?: string;
  smsOptIn?: boolean;
  phoneValidation?: boolean;
  /** Set for listings that a brand shows itself. */
  brandOwnerId?: number;
  hull: { material: string; shape: string; warranty: boolean };
  engines: Engine[];
  cabins: number;
  seats: number;
  /** Codes such as "gps-chartplotter". */
  features: string[];
  /** Paths or addresses, the cover first. */
  photos: string[];
  /** HTML. */
  description: string;
};

export type Place = { city: string; state: string; zip: string; lat: number; lon: number };

export type Seller = {
  kind: 'private-seller' | 'dealer';
  id: number;
  name: string;
  /** Absent for private sellers and for dealers who show nothing of themselves. */
  profile?: DealerProfile;
};

export type DealerProfile = {
  street: string;
  place: Place;
  phone: string;
  verified: boolean;
  badge?: 'gold' | 'silver' | 'bronze';
  soldListings: number;
  salesRep?: SalesRep;
};

type SalesRep = {
  firstName: string;
  lastName: string;
  biography: string;
  message: string;
  photo: string;
};

export type Engine = {
  make: string;
  model: string;
  year: number;
  power: number;
  hours: number;
  /** "outboard", "inboard", "inboard-outboard", "jet-drive" */
  category: string;
  /** "gasoline", "diesel", "electric", "other" */
  fuel: string;
};
