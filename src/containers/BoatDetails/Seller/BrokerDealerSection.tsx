/*
 * Renders nothing, so it takes up no room in its parent.
 */
import type { BrokerDealerSectionProps } from '../types';

export const BrokerDealerSection = (_props: BrokerDealerSectionProps) => null;
