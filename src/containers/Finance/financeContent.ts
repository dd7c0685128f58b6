/*
 * Holds the texts of the financing page as plain data, apart from the layout that loops over them.
 */
import { BoatIcon, HandsIcon, MedalIcon, StopwatchIcon } from './drawings';

/**
 * The option texts and the card headers also serve as React keys, so each must be unique in its
 * list. Icon holds a component, not an element, and the screen renders it itself. The feedback
 * object is spread into FeedbackCard, so its field names must match that card's props; its rating
 * of 5 draws five stars.
 */
export const FINANCE_CONTENT = {
  options: [
    'We’ll compare 15 marine lenders to get you the best rate with the best terms.',
    'Get an instant personalized payment estimate.',
    'When you’re ready, get a finalized loan within 24 hours.',
  ],
  cards: [
    {
      Icon: MedalIcon,
      header: '#1 Boat Lender In The U.S',
      text: 'With nearly 30 years of experience, Corvex Funding is our preferred boat financing partner, with the most knowledgeable loan officers and credit team in marine lending.',
    },
    {
      Icon: BoatIcon,
      header: 'Personalized Boat Financing',
      text: 'From a small runabout or a sailing vessel to a sportfish or a megayacht, we match you with the loan that fits your lifestyle and budget.',
    },
    {
      Icon: HandsIcon,
      header: 'Trusted By Our Customers',
      text: 'Loyal customers trust our dedicated loan officers to guide them through the whole loan process with professionalism and good customer service.',
    },
    {
      Icon: StopwatchIcon,
      header: '24 Hour Approval',
      text: 'Once we have your application and the required financial documents, you usually get a decision within 24 hours, often sooner.',
    },
  ],
  feedback: {
    header: 'Everyone at Corvex went out of their way',
    customer: 'Marion Hale',
    rating: 5,
    feedback:
      '“Dana was attentive, returned my calls at once and gave me exceptional customer service.” ',
  },
};
