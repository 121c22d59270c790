/** Ten days with a tiny ant: from a first hello, by way of seven letters, to a story that the child reads alone. */
import { build, choose, talks, type LessonText } from './lesson';

/**
 * `talks` is given the two texts that all closing steps have in common and hands back the function
 * used below. Each of the ten lessons ends with one call of it, which adds just the three texts of
 * its own. A change here therefore shows in all ten lessons, and the wording has to suit marching
 * like ants as well as reading a story aloud.
 */
const talk = talks('Your turn together', 'It is enough to point, act or talk with a grown-up. You need no microphone.');

/**
 * The order carries meaning: built words use only letters met by then, and hints look back, as
 * when 'nap' in the last lesson recalls what Sam whispered in the ninth. A right choice is
 * repeated in full and must match its entry to the last sign, emoji included. Tiles hold every
 * letter of the word and at most one more: 't', 'm', 'a' for 'at' has a spare 'm', and 'Sam' needs
 * its capital 'S'. Where the prompt is the text to be read, as in 'Sam sat.', the teaching must
 * not give it away.
 */
export const englishLessons: readonly LessonText[] = [
  {
    title: 'Ding-dong! Who is there?',
    goal: 'Greet a friend and listen for first sounds.',
    icon: '👋',
    words: ['hello', 'sun'],
    steps: [
      choose(
        {
          title: 'At the door',
          teaching: 'Ding-dong! Your friend has come to play. What do you say first?',
          prompt: 'What do you say first?',
          hint: 'Your friend is just coming in. Look for the face that smiles.',
        },
        ['Bye-bye 🚶', 'Hello 🙂', 'Good night 🌙'],
        'Hello 🙂',
      ),
      choose(
        {
          title: 'Someone hisses',
          teaching: 'Ding-dong! The next friend only hisses. Who can it be?',
          prompt: 'Who is hissing?',
          hint: 'Look for a long friend with a red tongue.',
        },
        ['worm 🪱', 'duck 🦆', 'snake 🐍'],
        'snake 🐍',
      ),
      choose(
        {
          title: 'First sounds',
          teaching: 'Sss! Snake starts with a hiss. Now say moon, and say sun. Which one hisses, too?',
          prompt: 'Which one starts like snake?',
          hint: 'Say each name very slowly, and stop after its first sound.',
        },
        ['sun ☀️', 'moon 🌙'],
        'sun ☀️',
      ),
      talk(
        'A hello can be loud, or tiny, or only a smile. Let’s go and greet someone!',
        'Say hello in three ways.',
        'Say hello to someone at home three times: with your voice, with your hand, and only with your eyes.',
      ),
    ],
  },
  {
    title: 'The moon likes to hum',
    goal: 'Know the letter M and build the word am.',
    icon: '🌙',
    words: ['moon', 'am'],
    steps: [
      choose(
        {
          title: 'Hum with the moon',
          teaching: 'Press your lips together and hum: mmm, moon. What else starts with mmm?',
          prompt: 'What starts like moon?',
          hint: 'Hum first, then say a name. Do they fit together?',
        },
        ['star ⭐', 'sun ☀️', 'mango 🥭'],
        'mango 🥭',
      ),
      choose(
        {
          title: 'Two little hills',
          teaching: 'The letter M looks like two little hills side by side. Can you find it?',
          prompt: 'Find the letter with two hills.',
          hint: 'Count the hills of each letter with your eyes. You need two.',
        },
        ['n', 'm'],
        'm',
      ),
      build(
        {
          title: 'Your first word',
          teaching: 'I am sleepy, says the moon. Build the word am. The letter A goes first.',
          prompt: 'Build the word am.',
          hint: 'Take the letter with the round tummy. The two hills come after it.',
        },
        ['m', 'a'],
        'am',
      ),
      talk(
        'Listen for the hum: mmm, Mummy! Mmm, milk! What else at home starts like that?',
        'Find something that starts like moon.',
        'Hum like the moon and walk through your home. Find two things that start with a hum, like a mug or a mat.',
      ),
    ],
  },
  {
    title: 'Here comes an ant!',
    goal: 'Know A and T and build the word at.',
    icon: '🐜',
    words: ['ant', 'at'],
    steps: [
      choose(
        {
          title: 'What is she carrying?',
          teaching: 'An ant is bringing you a present! It starts like ant. What is it?',
          prompt: 'What starts like ant?',
          hint: 'Open your mouth wide for ant. Keep it wide and try each name.',
        },
        ['umbrella ☔', 'apple 🍎', 'bee 🐝'],
        'apple 🍎',
      ),
      choose(
        {
          title: 'Tap, tap, tap!',
          teaching: 'Tap, tap! The ant taps with her foot. Tap starts with T, and T has a little foot, too.',
          prompt: 'Find the letter T.',
          hint: 'Look down at the feet. T curls its foot, and F curls its head.',
        },
        ['t', 'f', 'l'],
        't',
      ),
      build(
        {
          title: 'At your door',
          teaching: 'The ant is at your door! Build the word at. Say it slowly: what comes first?',
          prompt: 'Build the word at.',
          hint: 'It starts like am, with the round tummy.',
        },
        ['t', 'm', 'a'],
        'at',
      ),
      talk(
        'Ants walk one behind the other. Let’s march like ants, and stop at many places!',
        'March like two ants.',
        'March one behind the other. Stop at the door, at the bed, at the window, and say each time where you are.',
      ),
    ],
  },
  {
    title: 'A picnic for an ant',
    goal: 'Build mat, and change it into sat.',
    icon: '🧺',
    words: ['mat', 'sat', 'at'],
    steps: [
      build(
        {
          title: 'Roll out the mat',
          teaching: 'Picnic time! The ant needs a mat. You know the word at. Now put a hum in front of it.',
          prompt: 'Build the word mat.',
          hint: 'Start with the two little hills. Then build at.',
        },
        ['t', 's', 'a', 'm'],
        'mat',
      ),
      build(
        {
          title: 'The ant sat down',
          teaching: 'And then the ant sat on it! Sat starts with a hiss, and S looks like a little snake.',
          prompt: 'Build the word sat.',
          hint: 'This time the little snake goes in front of at.',
        },
        ['m', 's', 'a', 't'],
        'sat',
      ),
      choose(
        {
          title: 'Read all by yourself',
          teaching: 'Mat and sat look nearly the same. Which one can you roll up and carry home?',
          prompt: 'Which one can you roll up?',
          hint: 'Look at the first letter only. Does it hiss, or does it hum?',
        },
        ['sat', 'mat'],
        'mat',
      ),
      talk(
        'Now it is your picnic. Who will sit next to you?',
        'Have a picnic on the floor.',
        'Spread a mat or a towel and sit down with something to nibble. Invite a toy, and ask what it would like.',
      ),
    ],
  },
  {
    title: 'The ant has a name',
    goal: 'Read a name and your first sentence.',
    icon: '🌟',
    words: ['Sam', 'sat', 'mat', 'at'],
    steps: [
      choose(
        {
          title: 'What is her name?',
          teaching: 'Our ant has a name! It starts with a hiss and ends with a hum. Which name is hers?',
          prompt: 'Find the ant’s name.',
          hint: 'The little snake goes first. The two hills come last.',
        },
        ['Mas', 'Tam', 'Sam'],
        'Sam',
      ),
      build(
        {
          title: 'A name tag for Sam',
          teaching: 'Her name is Sam. Make her a name tag! Names begin with a big letter.',
          prompt: 'Build the name Sam.',
          hint: 'The big snake goes first. Then build am, as the moon did.',
        },
        ['m', 'S', 't', 'a'],
        'Sam',
      ),
      choose(
        {
          title: 'A whole sentence',
          teaching: 'Now I say nothing, and you read! My bubble tells you what Sam did.',
          prompt: 'Sam sat.',
          hint: 'The second word is the little snake, and then at. Say it fast!',
        },
        ['She ran 🏃', 'She sat 🪑', 'She slept 😴'],
        'She sat 🪑',
      ),
      talk(
        'You have a name, too, and it begins with a big letter. Let’s look at it!',
        'Make your own name tag.',
        'Ask a grown-up to write your name in big letters. Is one of them in Sam, too? Colour it and wear your tag.',
      ),
    ],
  },
  {
    title: 'Pop! Pop! Popcorn!',
    goal: 'Know P, and turn tap around into pat.',
    icon: '🍿',
    words: ['popcorn', 'tap', 'pat'],
    steps: [
      choose(
        {
          title: 'Lips go pop',
          teaching: 'Sam makes popcorn. Close your lips, and pop them open: pop! What else starts with a pop?',
          prompt: 'What starts like popcorn?',
          hint: 'Say each name slowly. Do your lips hum, or pop, or stay open?',
        },
        ['mango 🥭', 'rice 🍚', 'potato 🥔'],
        'potato 🥔',
      ),
      build(
        {
          title: 'Who is tapping?',
          teaching: 'Tap, tap! The corn wants to come out of the pot. Build the word tap. It ends with a pop.',
          prompt: 'Build the word tap.',
          hint: 'Start with the letter that curls its foot. The new letter, P, comes last.',
        },
        ['p', 'a', 's', 't'],
        'tap',
      ),
      build(
        {
          title: 'Turn it around',
          teaching: 'Read tap from its end, and it says pat! Sam gets a pat from you. Can you build it?',
          prompt: 'Build the word pat.',
          hint: 'Now the pop comes first. The middle stays in the middle.',
        },
        ['a', 't', 'p'],
        'pat',
      ),
      talk(
        'Now you are the popcorn! Sit very small and very still, and wait for the tap.',
        'Be popcorn.',
        'Curl up small. When your grown-up taps the floor, jump up and call out pop! Then you tap, and they jump.',
      ),
    ],
  },
  {
    title: 'Sam plays hide-and-seek',
    goal: 'Know N and I and build the word in.',
    icon: '🐜',
    words: ['in', 'nest', 'nose'],
    steps: [
      choose(
        {
          title: 'Where can he be?',
          teaching: 'Sam’s little brother is hiding! Touch your nose and say nnn. His place starts like that, too.',
          prompt: 'Which place starts like nose?',
          hint: 'Your lips stay open for nose. Feel them when you say each place.',
        },
        ['nest 🪺', 'mug ☕', 'basket 🧺'],
        'nest 🪺',
      ),
      choose(
        {
          title: 'An ant on its head',
          teaching: 'One letter looks as if a tiny ant sat on its head. That is the letter I. Find it!',
          prompt: 'Find the letter with an ant on its head.',
          hint: 'Look at the top of each letter for a dot.',
        },
        ['t', 'i'],
        'i',
      ),
      build(
        {
          title: 'Found you!',
          teaching: 'There he is! He sits in the nest and giggles. Build the word in.',
          prompt: 'Build the word in.',
          hint: 'First the letter with the dot. N has one hill, and M has two.',
        },
        ['n', 'm', 'i'],
        'in',
      ),
      talk(
        'Now a toy wants to hide. Is it in a shoe? Is it in a bag?',
        'Play hide-and-seek with a toy.',
        'Hide a small toy in something. Your grown-up asks: is it in the bag, in the shoe, in the bed? Then swap.',
      ),
    ],
  },
  {
    title: 'Sam’s kitchen band',
    goal: 'Change one letter and hear a new word.',
    icon: '🥫',
    words: ['tin', 'pan', 'pin'],
    steps: [
      build(
        {
          title: 'The first drum',
          teaching: 'Sam plays the drum on a tin! You know the word in. What must go in front of it?',
          prompt: 'Build the word tin.',
          hint: 'Say tin slowly. It starts with a tap of your tongue, like tap.',
        },
        ['n', 't', 'p', 'i'],
        'tin',
      ),
      build(
        {
          title: 'The second drum',
          teaching: 'Bang! The next drum is a pan. Say pan, and feel your mouth open wide in the middle.',
          prompt: 'Build the word pan.',
          hint: 'The middle sounds like ant, so it needs the round tummy.',
        },
        ['a', 'n', 'i', 'p'],
        'pan',
      ),
      choose(
        {
          title: 'Not a drum!',
          teaching: 'One of these is thin and sharp, and it makes no music at all. Read all three!',
          prompt: 'Which one is thin and sharp?',
          hint: 'It starts like pan, and it ends like tin.',
        },
        ['pan', 'tin', 'pin'],
        'pin',
      ),
      talk(
        'Your kitchen is full of drums. Play softly first, and then loudly!',
        'Play in a kitchen band.',
        'Take a tin, a pan and two spoons. One of you says soft, loud, slow or fast, and the other one plays it.',
      ),
    ],
  },
  {
    title: 'Sam comes to visit',
    goal: 'Ask kindly, and read what somebody wants.',
    icon: '💬',
    words: ['please', 'sit', 'nap'],
    steps: [
      choose(
        {
          title: 'Ask kindly',
          teaching: 'Sam is at your door, and her feet are tired. She wants your chair! How can she ask?',
          prompt: 'What can Sam say?',
          hint: 'Say both to your grown-up. Which one makes them smile?',
        },
        ['Get up, it’s mine! ✋', 'May I sit, please? 🙂'],
        'May I sit, please? 🙂',
      ),
      build(
        {
          title: 'You answer her',
          teaching: 'Of course! Tell Sam to sit. Build the word, and listen well to its middle.',
          prompt: 'Build the word sit.',
          hint: 'A round tummy in the middle makes sat. Sit needs the letter with the dot.',
        },
        ['i', 't', 'a', 's'],
        'sit',
      ),
      choose(
        {
          title: 'Sam whispers',
          teaching: 'Sam whispers just one word. I wrote it down for you. Read it! What does she want?',
          prompt: 'Nap?',
          hint: 'Its end is the end of tap. Put the letter with one hill in front.',
        },
        ['to sleep 😴', 'to play ⚽', 'to eat 🍎'],
        'to sleep 😴',
      ),
      talk(
        'Let’s play Sam says! She says sit, tap, pat or nap, and you do it at once.',
        'Play Sam says.',
        'One of you says sit, tap, pat or nap, and the other one does it. Say please, or nobody has to move!',
      ),
    ],
  },
  {
    title: 'Your very first story',
    goal: 'Read a tiny story all by yourself.',
    icon: '🏅',
    words: ['Sam', 'sip', 'nap', 'moon'],
    steps: [
      choose(
        {
          title: 'The story begins',
          teaching: 'Tonight you read the story, and I listen. It starts in my bubble. What does Sam do?',
          prompt: 'Sam sips.',
          hint: 'The second word hisses, shows you the dot, and goes pop.',
        },
        ['She sits 🪑', 'She drinks 🥤', 'She sleeps 😴'],
        'She drinks 🥤',
      ),
      build(
        {
          title: 'Sam yawns',
          teaching: 'The cup is empty, and Sam yawns. What does she need now? Build the word for a short sleep.',
          prompt: 'What does Sam need now?',
          hint: 'She whispered it at your house. It ends like tap.',
        },
        ['p', 'm', 'a', 'n'],
        'nap',
      ),
      choose(
        {
          title: 'The end',
          teaching: 'Her eyes are closing. Read the three lines. Which one is the end of the story?',
          prompt: 'Find the last line of the story.',
          hint: 'Look at the start of each second word. You need one hill, and then a round tummy.',
        },
        ['Sam taps.', 'Sam snaps.', 'Sam naps.'],
        'Sam naps.',
      ),
      talk(
        'You can read a story now! Who would like to hear it tonight?',
        'Read your story to someone.',
        'Sam sips. Sam naps. Read it to someone you love. Then look out of the window, and say good night to the moon.',
      ),
    ],
  },
];
