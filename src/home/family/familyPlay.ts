/**
 * Holds the family games as constant data, each with a title and two steps in English and in Hindi
 * written with Latin letters. The list is checked against this interface but keeps its literal
 * values, and the id type is derived from it. A new entry therefore widens that type, and tables
 * keyed by it must gain an entry too.
 */
export interface FamilyGame {
  id: string;
  title: string;
  hi: string;
  /**
   * Exactly two, because the step view adds one closing step and stops at index 2; another length
   * would need a change there as well.
   */
  steps: readonly [string, string];
  /**
   * Keeps the order of steps, so the same step number means the same thing in both languages.
   */
  stepsHi: readonly [string, string];
}

/** Little games that need nothing but a child and someone who loves them. */
export const FAMILY_PLAY = [
  {
    id: 'name-rhythm',
    title: 'Clap my name',
    hi: 'Mera naam clap karo',
    steps: ['Choose someone you love and say their name slowly.', 'Clap the beats together, then let your child lead.'],
    stepsHi: ['Kisi apne ka naam dheere bolo.', 'Saath mein naam ke beats clap karo, phir bachche ko lead karne do.'],
  },
  {
    id: 'take-turns',
    title: 'Your turn, my turn',
    hi: 'Tumhari turn, meri turn',
    steps: ['Sit facing each other with a soft ball.', 'Roll it gently and say whose turn comes next.'],
    stepsHi: ['Soft ball lekar aamne-saamne baitho.', 'Ball dheere roll karo aur bolo ab kiski turn hai.'],
  },
  {
    id: 'feelings',
    title: 'Mirror my feeling',
    hi: 'Meri feeling dikhao',
    steps: ['Make a happy, surprised or sleepy face.', 'Copy each other, then talk about a time you felt that way.'],
    stepsHi: ['Happy, surprised ya sleepy face banao.', 'Ek-doosre ki copy karo, phir batao aisa kab feel hua.'],
  },
  {
    id: 'our-day',
    title: 'Tell our day',
    hi: 'Apna din batao',
    steps: ['Remember one little thing you did together today.', 'Let your child tell it; ask “What happened next?” and listen.'],
    stepsHi: ['Aaj saath ki hui ek chhoti baat yaad karo.', 'Bachche ko batane do; poochho “Phir kya hua?” aur suno.'],
  },
  {
    id: 'helper',
    title: 'Little helper',
    hi: 'Chhota helper',
    steps: ['Choose two safe things to put away together.', 'Let your child choose where they belong and explain why.'],
    stepsHi: ['Saath rakhne ke liye do safe cheezein chuno.', 'Bachche ko jagah choose karne do aur wajah poochho.'],
  },
  {
    id: 'message',
    title: 'A picture for you',
    hi: 'Tumhare liye picture',
    steps: ['Draw a little picture for someone you love.', 'Ask what the marks mean and write their words beside it.'],
    stepsHi: ['Kisi apne ke liye chhoti picture banao.', 'Poochho lines ka kya matlab hai aur bachche ke words paas likho.'],
  },
] as const satisfies readonly FamilyGame[];

/**
 * Becomes a union of the literal ids thanks to `as const`; annotating the list as FamilyGame[]
 * would reduce it to string.
 */
export type FamilyGameId = (typeof FAMILY_PLAY)[number]['id'];
