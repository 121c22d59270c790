/** How words fall into the parts that one hears. Stories in Hindi have none: a letter there is such a part already. */
const spoken = `
  Ap-ple Boy Cat Dog El-e-phant Fish Goat Hat In-sect Jug Kite Li-on Moon Nest Or-ange Pen-guin Queen Rab-bit Sun Ti-ger
  Um-brel-la Van Whale Xylophone Yak Ze-bra Bear Bird But-ter-fly Cam-el Chick-en Cow Crab Croc-o-dile Deer Dol-phin Duck Frog
  Gi-raffe Horse Mon-key Owl Pan-da Pea-cock Snail Tur-tle Ba-na-na Bread Car-rot Cheese Cher-ry Co-co-nut Corn Cu-cum-ber Egg
  Grapes Lem-on Man-go Milk Peas Pine-ap-ple Po-ta-to Rice Straw-ber-ry To-ma-to Wa-ter-mel-on Beach Cloud Flow-er For-est Gar-den
  Grass Leaf Moun-tain O-cean Rain Rain-bow Riv-er Rock Seed Snow Star Tree Wa-ter Wind World Bag Bed Bell Book Bot-tle Bowl Brush
  Chair Clock Cup Door Key Lamp Pen-cil Plate Shirt Shoe Soap Spoon Win-dow Aer-o-plane Bi-cy-cle Boat Bus Car Drum Gui-tar
  Hel-i-cop-ter Puz-zle Rock-et Swing Train Truck Bal-loon Bas-ket Cam-er-a Cray-on Ro-bot Ted-dy Tick-et Ba-by Fam-i-ly Friend
  Hap-py Kind Laugh Smile Teach-er Thank-ful To-geth-er
`;

const sameCase = (word: string) => word.normalize('NFC').toLocaleLowerCase();

const readingWordParts = new Map(spoken.trim().split(/\s+/).map((parts) => [sameCase(parts.replaceAll('-', '')), parts.split('-')]));

/** The parts of a word with its own letters; the word alone where nobody has parted it. */
export function knownReadingParts(word: string, language: string): string[] {
  const parts = language.startsWith('hi') ? undefined : readingWordParts.get(sameCase(word));
  if (!parts) return [word];
  let at = 0;
  return parts.map(({ length }) => word.slice(at, (at += length)));
}
