import { format } from 'date-fns/format';
import { subDays } from 'date-fns/subDays';

const DAYS_BACK = 30;

/** The day since which a price drop counts as recent. */
export const priceDropDate = (): string => format(subDays(new Date(), DAYS_BACK), 'yyyy-MM-dd');
