/** What a family may try together after the child's last activity, with things that every home has. */
import type { NurseryActivity, NurseryKind, NurseryText, NurseryWeek } from '../../content/nursery/activity';

/**
 * Any kind may be missing, so a lookup can give undefined. homeIdea relies on that to move on to
 * its next source, which makes an incomplete table valid and means a new kind of activity needs no
 * entry here before it can be used.
 */
type Ideas = Partial<Record<NurseryKind, NurseryText>>;

/**
 * Ideas that suit a kind of activity in whatever week it was finished. An entry here comes before
 * the week's own text in byWeek, so adding a kind changes the advice in every week that has no
 * closer entry in byKindInWeek. The kinds share and sow are absent and have ideas only under weeks
 * 5 and 6.
 */
const byKind: Ideas = {
  count: { en: 'Ask for two spoons on a plate. Watch how your child decides to stop.', hinglish: 'Plate par do chammach maangein. Dekhein, bachcha kahaan rukta hai.' },
  compare: { en: 'Make two small piles of spoons and ask which has more. Then swap them.', hinglish: 'Chammach ke do chhote dher banaayein, poochhein kismein zyada hain. Phir jagah badlein.' },
  pattern: { en: 'Clap, tap, clap, tap. Pause, and see what your child adds.', hinglish: 'Taali, thap, taali, thap. Rukein, aur dekhein bachcha aage kya karta hai.' },
  sort: { en: 'Mix two spoons and two cups. Put the ones that are alike together.', hinglish: 'Do chammach aur do cup mila dein. Ek jaisi cheezein saath rakhein.' },
  position: { en: 'Take a cup and a basket. Put the cup inside, then outside.', hinglish: 'Ek cup aur ek tokri lein. Cup ko andar rakhein, phir bahar.' },
  find: { en: 'Put out two things your child knows. Name one, and let them point before you help.', hinglish: 'Do jaani-pehchaani cheezein rakhein. Ek ka naam lein, madad se pehle use dikhaane dein.' },
  initial: { en: 'Say two words that begin alike, such as cup and cap. Let your child repeat the first sound.', hinglish: 'Do shabd bolein, jaise kela aur kamal. Bachcha pehli awaaz dohraaye.' },
  pack: { en: 'Play shop with three things. Name two, and let your child pick them.', hinglish: 'Teen cheezon ki dukaan lagaayein. Do ke naam lein, bachcha unhe chune.' },
  pairs: { en: 'Mix two pairs of socks. Hold one up and look for its partner.', hinglish: 'Do jodi moze mila dein. Ek uthaayein aur uska saathi dhoondhein.' },
  sequence: { en: 'Before a snack, ask what comes first. Let your child show the next step.', hinglish: 'Naashte se pehle poochhein, pehle kya karte hain? Agla kaam bachcha dikhaaye.' },
  halves: { en: 'Cover half of a picture your child knows. Ask how they knew what it was.', hinglish: 'Jaani-pehchaani tasveer aadhi dhak dein. Poochhein, kaise pehchaana?' },
  puzzle: { en: 'Tear a spare paper picture into two big pieces. Let your child match the edges.', hinglish: 'Kaagaz ki purani tasveer ke do bade tukde karein. Bachcha kinaare milaaye.' },
  order: { en: 'Line up three cups of different sizes, the smallest first.', hinglish: 'Teen alag size ke cup line mein rakhein, sabse chhota pehle.' },
  different: { en: 'Put out two spoons and a cup. Which is different? Give your child time to think.', hinglish: 'Do chammach aur ek cup rakhein. Alag kaun hai? Bachche ko sochne dein.' },
  mix: { en: 'Mix a little yellow and blue paint. Ask your child to tell or show what changed.', hinglish: 'Thoda peela aur neela rang milaayein. Bachcha bataaye ya dikhaaye, kya badla.' },
  trace: { en: 'Draw a broad path on paper. Let your child follow it with a finger.', hinglish: 'Kaagaz par chauda raasta banaayein. Bachcha ungli se us par chale.' },
  turns: { en: 'Roll a soft ball to each other. See when your child offers you a turn.', hinglish: 'Naram ball ek-doosre ko ludhkaayein. Dekhein, bachcha kab aapko baari deta hai.' },
  memory: { en: 'Show two things your child knows and cover one. Which one went away?', hinglish: 'Do jaani-pehchaani cheezein dikhaayein, ek dhak dein. Kaunsi chali gayi?' },
};

/**
 * Closer fits for single weeks, looked up before byKind. After a compare activity, week 5 suggests
 * cups beside plates, while week 2 has no entry here and gets the piles of spoons. Week 6 is
 * listed but has no compare, so it gets the piles too. A week needs only the kinds whose general
 * idea should be replaced.
 */
const byKindInWeek: Partial<Record<NurseryWeek, Ideas>> = {
  5: {
    share: { en: 'Put out four spoons and two plates. Watch how your child makes them equal.', hinglish: 'Chaar chammach aur do plate rakhein. Dekhein, bachcha barabar kaise karta hai.' },
    compare: { en: 'Put one cup by one plate and two by the other. Which has fewer? Switch sides and ask again.', hinglish: 'Ek plate ke paas ek cup, doosri ke paas do. Kam kahaan hain? Jagah badalkar phir poochhein.' },
    pack: { en: 'Put out three things and name two for a picnic. See which ones your child packs.', hinglish: 'Teen cheezein rakhein, picnic ke liye do ke naam lein. Dekhein, bachcha kya pack karta hai.' },
  },
  6: {
    pack: { en: 'Put out a cup, a spoon and a toy. Name two for a pretend garden, and let your child pack them.', hinglish: 'Cup, chammach aur khilauna rakhein. Jhoothi-moothi bagiya ke liye do ke naam lein, bachcha pack kare.' },
    pattern: { en: 'Draw a leaf, a flower and a leaf in a line. Let your child draw the next one.', hinglish: 'Line mein patta, phool, patta banaayein. Agla bachcha banaaye.' },
    sow: { en: 'Look at a plant today and again in a few days. What has changed?', hinglish: 'Aaj ek paudha dekhein, kuchh din baad phir dekhein. Kya badla?' },
    share: { en: 'Draw two garden pots and tear four paper seeds. Watch how your child shares them.', hinglish: 'Do gamle banaayein, kaagaz ke chaar beej lein. Dekhein, bachcha kaise baantta hai.' },
    sequence: { en: 'Draw a seed, a sprout and a bigger plant, and mix them. Put them in growing order.', hinglish: 'Beej, ankur aur bada paudha banaayein, phir mila dein. Pehle kya tha, bachcha bataaye.' },
    count: { en: 'Draw three empty pots. One paper seed goes in each: see when your child stops.', hinglish: 'Teen khaali gamle banaayein. Har ek mein ek kaagaz ka beej: dekhein, bachcha kab rukta hai.' },
  },
};

/**
 * The last resort, used when nothing has been finished in the week or when the finished kind has
 * no idea of its own. Unlike the tables above it is a full Record, so the type checker asks for a
 * text for each week, and that is what lets homeIdea promise a result.
 */
const byWeek: Record<NurseryWeek, NurseryText> = {
  1: { en: 'Let your child pick something they know and show or say its name.', hinglish: 'Bachcha ek jaani-pehchaani cheez chune aur uska naam bole ya dikhaaye.' },
  2: { en: 'Mix two pairs of things from home. Which ones go together?', hinglish: 'Ghar ki do jodi cheezein mila dein. Kaun kiske saath jaata hai?' },
  3: { en: 'Show two toys and hide one under a cloth. Which one went away?', hinglish: 'Do khilaune dikhaayein, ek kapde ke neeche chhupaayein. Kaunsa chala gaya?' },
  4: { en: 'Play shop with two fruits. Let your child fill your order.', hinglish: 'Do phalon ki dukaan lagaayein. Aap jo maangein, bachcha de.' },
  5: { en: 'Set two plates for a pretend picnic. Let your child give each a spoon.', hinglish: 'Jhoothi-moothi picnic ke liye do plate rakhein. Bachcha har ek ko chammach de.' },
  6: { en: 'Look at a plant together. Your child points to a leaf, then finds another.', hinglish: 'Saath mein ek paudha dekhein. Bachcha ek patta dikhaaye, phir doosra dhoondhe.' },
};

/**
 * Goes from the closest idea to the most general: this week and kind, then the kind, then the
 * week. With week 6 and a finished sow activity the first table answers; with week 6 and memory it
 * has nothing, and byKind does; with no finished activity the bracket is undefined and byWeek[6]
 * is used. The optional step after byKindInWeek[week] is needed because weeks 1 to 4 have no entry
 * there. The outer brackets must stay, since JavaScript does not allow && and ?? to be mixed
 * without them.
 */
export const homeIdea = (week: NurseryWeek, lastFinished?: NurseryActivity): NurseryText =>
  (lastFinished && (byKindInWeek[week]?.[lastFinished.kind] ?? byKind[lastFinished.kind])) ?? byWeek[week];
