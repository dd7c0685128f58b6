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
  priceDrop?: { amount: number; date: string };
  published: string;
  status: 'active' | 'pending' | 'removed';
  place: Place;
  seller: Seller;
  phone?: string;
  hull: { material: string; shape: string; warranty: boolean };
  engines: Engine[];
  cabins: number;
  seats: number;
  /** Codes such as "gps-chartplotter". */
  features: string[];
  photos: number;
  description: string;
};

export type Place = { city: string; state: string; zip: string; lat: number; lon: number };

export type Seller = {
  kind: 'private-seller' | 'dealer';
  id: number;
  name: string;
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
