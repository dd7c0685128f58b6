/** Plays steps by hand: `npm run phone -- "press('guest_button')" "flaws()"`. */
import { withPhone } from './phone.ts';

const steps = process.argv.slice(2);

await withPhone(async (phone) => {
  // Both outlive a single `tell`, so a step reports just the texts that were absent after the step
  // before it, and just the faults added since.
  let seen: string[] = [];
  let faults = 0;
  const tell = async (answer?: unknown) => {
    await phone.rest();
    // An answer of `true` or none says no more than that the step went through.
    if (answer !== undefined && answer !== true)
      console.log(Array.isArray(answer) ? answer.join('\n') : answer);
    const texts = await phone.texts();
    const fresh = texts.filter((text) => !seen.includes(text));
    if (fresh.length > 0) console.log(`  + ${fresh.slice(0, 90).join(' · ')}`);
    for (const fault of phone.log.faults.slice(faults)) console.log(`  ! ${fault}`);
    faults = phone.log.faults.length;
    seen = texts;
  };
  await phone.open();
  await tell();
  for (const step of steps) {
    console.log(step);
    // The same words as in a check, without "phone.".
    const play = new Function('phone', `return phone.${step}`);
    // A rejected step is printed as its message, so the steps after it still run.
    await tell(await Promise.resolve(play(phone)).catch((error: Error) => error.message));
  }
});
process.exit();
