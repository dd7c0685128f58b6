/** What private sellers ask most. */
export const faqContent = [
  {
    title: 'Which listing package is right for me?',
    description:
      'Premium puts your boat in front of most buyers, with prominent placement and add-ons. Enhanced suits boats with strong photos and a good description. Basic is made for boats that are priced to sell fast.',
  },
  {
    title: 'What should I put into my listing?',
    description:
      "Start with the builder's specifications: length, beam, depth in the water and tank capacities. Add engine hours, equipment and its brand names. Take photos and videos from every side, in and out of the water.",
  },
  {
    title: 'Why pay for a listing when classified ads are free?',
    description:
      'Buyers on Quaymart are looking for a boat. They can filter for exactly what you sell, and serious buyers write to you, not people who are only passing by.',
  },
  {
    title: 'What does a listing cost?',
    description:
      "The price depends on your boat's location and selling price. A Basic listing runs for two weeks; Enhanced and Premium listings run longer and bring more benefits.\n\nYou pay one fee up front. There is no commission on the sale.",
  },
  {
    title: 'Which website is best for selling a boat?',
    description:
      'An online boat marketplace reaches the people who want a boat: Quaymart and its sister site Anchorly take listings of private owners. Some marketplaces accept brokers only, and on general classified sites boats stand among everything else.',
  },
  {
    title: 'How do I make my listing stand out?',
    description:
      'Clean and detail the boat, gather its service records and show it in many photos. The listing builder offers add-ons, such as placement on Anchorly and extra photos.',
  },
  {
    title: 'Should I sell to a dealer or privately?',
    description:
      'A dealer takes the work off you and pays less, since the boat has to be sold again. Selling privately takes some time and usually brings a better price.',
  },
  {
    title: 'How do I price my boat?',
    description:
      'Look at what similar boats of the same age and condition are offered for, then compare with the price-checking tool on Quaymart. Think of equipment, engine hours and the season.',
  },
  {
    title: 'What is a bill of sale, and when is it signed?',
    description:
      'It is the document that passes the boat from you to the buyer. It names both of you, the boat with its hull number, the price and the date. Both sign it when the boat is paid for and handed over.',
  },
  {
    title: 'How do I sell my boat fast?',
    description:
      'Advertise in more than one place: your listing can be exported to Anchorly as an add-on. Price the boat at its market value or a little below, and answer messages the same day.',
  },
  {
    title: 'Where is the best place to sell a used boat?',
    description:
      'Where buyers compare used boats. On Quaymart they search by type, make, price and distance, so your boat is found by people near you and by those who would travel for it.',
  },
  {
    title: 'Is there a price guide for boats?',
    description:
      'The price-checking tool on Quaymart gives you a first figure. Searching for listings like yours shows what buyers can choose from today.',
  },
  {
    title: 'Can a boat be too big or too expensive to list?',
    description: 'No. From a small skiff to a superyacht, every boat finds its place on Quaymart.',
  },
  {
    title: 'How long does it take to sell a used boat?',
    description:
      'Many boats are sold within a few months. A complete listing with good photos and a fair price matter most.',
  },
];
