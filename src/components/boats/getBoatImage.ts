interface Picture {
  uri?: string;
  url?: string;
  original?: { url?: string };
}

export interface PicturedBoat {
  img?: string;
  /** One picture, a list of them, or an address. */
  media?: Picture | readonly Picture[] | string | null;
}

const addressOf = (picture?: Picture): string | undefined =>
  picture?.uri || picture?.url || picture?.original?.url;

/** The address of the picture that a listing's card shows. */
export const getBoatImage = ({ img, media }: PicturedBoat): string | null => {
  if (typeof media === 'string') return img || media || null;
  const isList = Array.isArray(media);
  const single = isList ? undefined : (media as Picture | null | undefined);
  const first = isList ? (media as readonly Picture[])[0] : undefined;
  return single?.uri || img || addressOf(single ?? first) || null;
};
