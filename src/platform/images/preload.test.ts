/*
 * Checks the order in which the queue starts its loads. The fake loader records each address and
 * stays pending until its `end` rejects it, so the test decides when a place becomes free.
 */
import { createPreload } from './preload';

test("important pictures load first, four at a time, and a failure doesn't stop the others", async () => {
  const loads: { address: string; end: () => void }[] = [];
  const preload = createPreload(
    (address) =>
      new Promise((_resolve, reject) => {
        loads.push({ address, end: () => reject(new Error('gone')) });
      }),
  );
  preload(['l1', 'l2'], 'low');
  preload(['n1', 'n2', 'n3', 'n4']);
  preload(['h1', 'h2'], 'high');
  // The low ones start at once because places are free; n1 and n2 take the last two. From here on
  // h1 and h2 overtake n3 and n4, which were added earlier.
  expect(loads.map(({ address }) => address)).toEqual(['l1', 'l2', 'n1', 'n2']);

  for (let index = 0; index < 8; index++) {
    loads[index]?.end();
    // Lets the rejection's promise callbacks run, so that the next load is in the list before the
    // loop reaches its index.
    await new Promise(setImmediate);
  }
  expect(loads.map(({ address }) => address)).toEqual(['l1', 'l2', 'n1', 'n2', 'h1', 'h2', 'n3', 'n4']);
});
