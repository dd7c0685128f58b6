/**
 * Maps full state names to their two-letter codes, so that a filter can compare either form. The
 * table is parsed once on loading, and its commas separate the rows, so no name may contain one.
 */
const STATES = `
  AK Alaska, AL Alabama, AR Arkansas, AZ Arizona, CA California, CO Colorado, CT Connecticut,
  DC District of Columbia, DE Delaware, FL Florida, GA Georgia, HI Hawaii, IA Iowa, ID Idaho,
  IL Illinois, IN Indiana, KS Kansas, KY Kentucky, LA Louisiana, MA Massachusetts, MD Maryland,
  ME Maine, MI Michigan, MN Minnesota, MO Missouri, MS Mississippi, MT Montana, NC North Carolina,
  ND North Dakota, NE Nebraska, NH New Hampshire, NJ New Jersey, NM New Mexico, NV Nevada,
  NY New York, OH Ohio, OK Oklahoma, OR Oregon, PA Pennsylvania, RI Rhode Island,
  SC South Carolina, SD South Dakota, TN Tennessee, TX Texas, UT Utah, VA Virginia, VT Vermont,
  WA Washington, WI Wisconsin, WV West Virginia, WY Wyoming`;

const codes = new Map(
  STATES.split(',').map((row) => {
    // The first word is the code and the rest the name: "DC District of Columbia" gives the key
    // "district of columbia" and the value "DC".
    const [code = '', ...name] = row.trim().split(' ');
    return [name.join(' ').toLowerCase(), code];
  }),
);

/** "FL" and "Florida" both give "FL"; an unknown name stays as it is. */
export const stateCode = (state: string): string =>
  codes.get(state.trim().toLowerCase()) ?? state.trim().toUpperCase();
