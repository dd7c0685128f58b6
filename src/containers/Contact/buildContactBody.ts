import type { LeadRequest } from '@/store/slices/contact';
import { getAppInstanceId } from '@/utils/analytics';
import type { BoatDetailsApiRecord } from '@/utils/boats/types';

import type { ContactFormValues } from './formSchemes';

const LEAD_SOURCE = { APP: 'QM-Mobile-App', BRAND: 'Quaymart App Brand Showcase' } as const;

const joinComments = ({ comments = '', time }: ContactFormValues) => {
  const text = comments.trim();
  return time ? `${text} Best time to contact: ${time}` : text;
};

/** A lead's form as the backend takes it; `oemData` belongs to boats that a brand shows. */
export const buildContactBody = async (
  imtId: string,
  values: ContactFormValues,
  oemData?: BoatDetailsApiRecord['oemDetails'],
): Promise<LeadRequest> => {
  const [firstName = '', ...lastNames] = values.fullName.trim().split(/\s+/);
  const { email, phone, zip } = values;
  const isLocated = Boolean(oemData && zip);

  return {
    imtId: parseInt(imtId, 10),
    leadSource: oemData ? LEAD_SOURCE.BRAND : LEAD_SOURCE.APP,
    customer: {
      email,
      comments: joinComments(values),
      lastName: lastNames.join(' '),
      firstName,
      ...(phone && { phone: { type: 'Phone', number: phone } }),
      ...(isLocated && { address: { zip } }),
    },
    // A lead goes out without the id rather than not at all.
    gaClientID: await getAppInstanceId().catch(() => ''),
    ...(isLocated && { oemId: oemData?.ownerId }),
  };
};
