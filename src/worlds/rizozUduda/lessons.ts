/** The fifty games, from the youngest children's to the oldest's. A lesson's number is its place here. */
import { build, clock, coins, counting, fill, fit, missing, order, pattern, pick, place, share, spatial, take, type Task, type Toy } from './tasks';

/**
 * Both languages are required, so a text that lacks one does not compile. The mats receive a write
 * function that turns such a pair into the single string to show.
 */
export interface Words {
  en: string;
  hi: string;
}

/**
 * This is the form in which a lesson leaves this module. Nobody writes one by hand: the number
 * comes from the position, the age from the band that holds the row, and the rest from the row
 * itself.
 */
export interface Lesson {
  /**
   * Counted from one across the bands, without starting again at each age. The bands hold 10, 12,
   * 13, 8 and 7 rows, so age three starts at 11, age four at 23, age five at 36 and age six at 44.
   * A row put in or taken out shifts the number of each lesson after it.
   */
  number: number;
  /** The age that it is made for. */
  age: number;
  /**
   * Chooses the scenery, while the mode of the task chooses the way of playing. The two are
   * independent: the abacus serves for building, taking away and missing numbers alike. For build
   * and take the toy selects the pile to draw, so the same numbers can appear as apples in a
   * basket or beads on rods.
   */
  toy: Toy;
  title: Words;
  /** Said when the lesson begins. */
  prompt: Words;
  /**
   * Plain data that says what has to be reached; its mode later selects the layout of the mat. The
   * prompt is not made from it, so numbers spoken in the prompt and numbers in the task have to be
   * changed together, in both languages.
   */
  task: Task;
}

/**
 * The parts are told apart by position alone. Title and prompt have the same type, and so do the
 * English and Hindi texts within them, so the compiler will not notice if two of them are swapped.
 * Keep the order: toy, title, prompt, task, with English first in each pair.
 */
type Row = [toy: Toy, title: [en: string, hi: string], prompt: [en: string, hi: string], task: Task];

/**
 * The key is the age, and the order within a band is the order of play. In a pick, the leading
 * number is the right choice counted from one: pick(2, 'fruit:4', 'fruit:1') wants the single
 * apple. In a build come the goal, the step and what is there already, so 12 apples and 6 more are
 * build(18, 1, 12). In a take the amount left comes first and the starting amount second: taking 2
 * from 5 is take(3, 5), not take(2, 5).
 */
const rows: Record<2 | 3 | 4 | 5 | 6, Row[]> = {
  2: [
    ['garden', ['One and many', 'एक और बहुत'], ['Here are two apple trees. Touch the one with just one apple.', 'सेब के दो पेड़ हैं। जिस पर बस एक सेब है, उसे छुओ।'], pick(2, 'fruit:4', 'fruit:1')],
    ['balls', ['Big and small', 'बड़ा और छोटा'], ['One ball is big, one is small. Touch the big ball.', 'एक गेंद बड़ी है, एक छोटी। बड़ी गेंद को छुओ।'], pick(2, 'ball:1', 'ball:3')],
    ['picnic', ['More and less', 'ज़्यादा और कम'], ['Which plate has more berries? Touch that one.', 'किस प्लेट में ज़्यादा बेरी हैं? उसे छुओ।'], pick(1, 'berries:4', 'berries:2')],
    ['measure', ['Empty and full', 'खाली और भरा'], ['I’m thirsty! Touch the glass that is full of water.', 'मुझे प्यास लगी है! पानी से भरा गिलास छुओ।'], pick(2, 'water:0', 'water:1')],
    ['shapes', ['Match a shape', 'आकार मिलाओ'], ['Here is a circle. Put it in the round place.', 'यह गोला है। इसे गोल जगह में रखो।'], fit(['circle'], ['square', 'circle'])],
    ['sort', ['Sort by colour', 'रंग छाँटो'], ['Red beads go with red. Blue beads go with blue.', 'लाल मोती लाल के साथ रखो। नीले मोती नीले के साथ।'], fit(['red', 'blue', 'blue', 'red'], ['blue', 'red'])],
    ['train', ['Count to three', 'तीन तक गिनो'], ['Put three parcels on the boat.', 'नाव पर तीन डिब्बे रखो।'], counting],
    ['garden', ['Count to five', 'पाँच तक गिनो'], ['Put five apples in the basket. Let’s count them!', 'टोकरी में पाँच सेब रखो। चलो, साथ में गिनते हैं!'], build(5, 1, 0)],
    ['shapes', ['First shapes', 'पहले आकार'], ['Which one has three corners? Touch the triangle.', 'किसके तीन कोने हैं? तिकोन को छुओ।'], pick(3, 'square', 'circle', 'triangle')],
    ['beads', ['First pattern', 'पहला पैटर्न'], ['Red, blue, red, blue. Which bead comes next? Add two more.', 'लाल, नीला, लाल, नीला। अब कौन-सा मोती आएगा? दो और पिरोओ।'], pattern(['red', 'blue', 'red', 'blue'], ['red', 'blue'])],
  ],
  3: [
    ['abacus', ['Count to ten', 'दस तक गिनो'], ['Put ten beads on the abacus, one by one.', 'अबेकस में एक-एक करके दस मोती लगाओ।'], build(10, 1, 0)],
    ['train', ['Recognise numerals', 'अंक पहचानो'], ['Where is carriage seven? Touch it.', 'सात नंबर का डिब्बा कहाँ है? उसे छुओ।'], pick(2, 'train:4', 'train:7', 'train:2')],
    ['picnic', ['Numbers and quantities', 'अंक और मात्रा'], ['Our guest would like 4 berries. Put them on the plate.', 'मेहमान को चार बेरी चाहिए। प्लेट में रखो।'], build(4, 1, 0)],
    ['garden', ['Count on your own', 'खुद गिनो'], ['Now you count! Put 6 apples in the basket.', 'अब तुम गिनो! टोकरी में छह सेब रखो।'], build(6, 1, 0)],
    ['garden', ['Zero', 'शून्य'], ['Take all 4 apples out of the basket. None left? That is zero.', 'टोकरी से चारों सेब निकाल लो। एक भी नहीं बचा? यही शून्य है।'], take(0, 4)],
    ['picnic', ['Equal amounts', 'बराबर मात्रा'], ['Here are 6 berries and 2 plates. Give both plates the same.', 'छह बेरी हैं और दो प्लेटें। दोनों में बराबर बेरी रखो।'], share(6, 2)],
    ['train', ['Number order', 'अंकों का क्रम'], ['Let’s make a train! 1 goes first, then 2, all the way to 5.', 'चलो, रेलगाड़ी बनाएँ! पहले एक, फिर दो, ऐसे ही पाँच तक।'], order(1, 2, 3, 4, 5)],
    ['train', ['Before and after', 'पहले और बाद'], ['Which carriage goes between 4 and 6?', 'चार और छह के बीच में कौन-सा डिब्बा आएगा?'], missing('3 5 7', ['4 ? 6', '5'])],
    ['tower', ['Compare quantities', 'मात्राएँ तुलना करो'], ['Which tower is the tallest? Touch it.', 'सबसे ऊँचा टावर कौन-सा है? उसे छुओ।'], pick(2, 'tower:4', 'tower:6', 'tower:3')],
    ['abacus', ['Make a number', 'संख्या बनाओ'], ['Two beads are on already. Add more until there are 5.', 'दो मोती पहले से लगे हैं। और लगाओ, जब तक पाँच न हो जाएँ।'], build(5, 1, 2)],
    ['train', ['Eleven to twenty', 'ग्यारह से बीस'], ['What a long train! Start with 11 and go on to 20.', 'कितनी लंबी रेलगाड़ी! ग्यारह से शुरू करो और बीस तक जोड़ो।'], order(11, 12, 13, 14, 15, 16, 17, 18, 19, 20)],
    ['beads', ['Longer patterns', 'लंबे पैटर्न'], ['Red, red, blue. Red, red, blue. Now you go on with 3 beads.', 'लाल, लाल, नीला। लाल, लाल, नीला। अब आगे के तीन मोती तुम पिरोओ।'], pattern(['red', 'red', 'blue', 'red', 'red', 'blue'], ['red', 'red', 'blue'])],
  ],
  4: [
    ['garden', ['Adding one', 'एक जोड़ो'], ['There are 2 apples in the basket. Put in one more.', 'टोकरी में दो सेब हैं। एक और रखो।'], build(3, 1, 2)],
    ['garden', ['Taking one away', 'एक हटाओ'], ['There are 4 apples in the basket. Take one out.', 'टोकरी में चार सेब हैं। एक निकाल लो।'], take(3, 4)],
    ['picnic', ['Addition within five', 'पाँच तक जोड़'], ['There are 3 berries on the plate. Add 2 more.', 'प्लेट में तीन बेरी हैं। दो और रखो।'], build(5, 1, 3)],
    ['picnic', ['Subtraction within five', 'पाँच तक घटाव'], ['There are 5 berries on the plate. Take 2 away.', 'प्लेट में पाँच बेरी हैं। उनमें से दो उठा लो।'], take(3, 5)],
    ['abacus', ['Addition within ten', 'दस तक जोड़'], ['There are 4 beads on the abacus. Add 5 more.', 'अबेकस में चार मोती हैं। पाँच और लगाओ।'], build(9, 1, 4)],
    ['abacus', ['Subtraction within ten', 'दस तक घटाव'], ['There are 8 beads on the abacus. Take 3 off.', 'अबेकस में आठ मोती हैं। तीन निकाल लो।'], take(5, 8)],
    ['tower', ['Number bonds to five', 'पाँच के जोड़े'], ['This tower has 2 blocks. Build it up to 5.', 'इस टावर में दो ब्लॉक हैं। इसे पाँच ब्लॉक ऊँचा बनाओ।'], build(5, 1, 2)],
    ['abacus', ['Number bonds to ten', 'दस के जोड़े'], ['There are 7 beads on the abacus. Fill it up to 10.', 'अबेकस में सात मोती हैं। पूरे दस कर दो।'], build(10, 1, 7)],
    ['train', ['Mathematical signs', 'गणित के चिह्न'], ['A sign is missing. Is it plus, minus or equals?', 'एक निशान छूट गया है। प्लस, माइनस या बराबर?'], missing('+ − =', ['3 ? 2 = 5', '+'], ['5 ? 2 = 3', '−'], ['3 + 2 ? 5', '='])],
    ['train', ['Count backwards', 'उलटी गिनती'], ['Let’s count backwards! 6 goes first, then 5, down to 1.', 'चलो, उलटा गिनें! पहले छह, फिर पाँच, ऐसे ही एक तक।'], order(6, 5, 4, 3, 2, 1)],
    ['beads', ['Count in pairs', 'जोड़ों में गिनो'], ['These beads come in twos. Count with me up to 8: two, four…', 'ये मोती दो-दो के जोड़े में हैं। आठ तक गिनो: दो, चार…'], build(8, 2, 0)],
    ['measure', ['Measure with blocks', 'ईंटों से नापो'], ['How many blocks long is this ruler? Lay them end to end.', 'इस स्केल के बराबर कितने ब्लॉक आएँगे? एक के आगे एक रखो।'], fill('measure', 5)],
    ['picnic', ['Share equally', 'बराबर बाँटो'], ['Two friends, 8 berries! Give each of them the same.', 'दो दोस्त हैं और आठ बेरी। दोनों को बराबर दो।'], share(8, 2)],
  ],
  5: [
    ['abacus', ['Count to one hundred', 'सौ तक गिनो'], ['Every rod holds ten beads. Add tens until there are 100.', 'हर छड़ में दस मोती हैं। दस-दस लगाते जाओ, पूरे सौ तक।'], build(100, 10, 0)],
    ['abacus', ['Tens and ones', 'दहाई और इकाई'], ['Let’s make 14. First a bundle of ten, then 4 ones.', 'चलो, चौदह बनाएँ। पहले दस की लड़ी, फिर एक-एक करके चार।'], place(14)],
    ['garden', ['Addition within twenty', 'बीस तक जोड़'], ['There are 12 apples in the basket. Put in 6 more.', 'टोकरी में बारह सेब हैं। छह और रखो।'], build(18, 1, 12)],
    ['garden', ['Subtraction within twenty', 'बीस तक घटाव'], ['There are 16 apples in the basket. Take 4 out.', 'टोकरी में सोलह सेब हैं। चार निकाल लो।'], take(12, 16)],
    ['train', ['Missing numbers', 'गायब संख्या'], ['Twelve, thirteen, and then? Find the missing carriage.', 'बारह, तेरह, और फिर? जो डिब्बा छूट गया है, उसे ढूँढो।'], missing('11 14 16', ['12 13 ? 15', '14'])],
    ['abacus', ['Mental arithmetic', 'मन में जोड़'], ['How much is 6 and 3? Work it out in your head.', 'छह और तीन कितने होते हैं? मन में जोड़कर बताओ।'], missing('7 8 9', ['6 + 3 = ?', '9'])],
    ['train', ['Skip counting', 'छलाँग लगाकर गिनो'], ['Let’s jump in fives! 5 goes first, then 10, up to 25.', 'पाँच-पाँच की छलाँग! पहले पाँच, फिर दस, ऐसे ही पच्चीस तक।'], order(5, 10, 15, 20, 25)],
    ['picnic', ['Equal groups', 'बराबर समूह'], ['Put 9 berries on 3 plates, the same number on each.', 'तीन प्लेटों में नौ बेरी रखो। हर प्लेट में बराबर।'], share(9, 3)],
  ],
  6: [
    ['picnic', ['Sharing among three', 'तीन में बाँटो'], ['Three friends want 12 berries. Share them fairly.', 'बारह बेरी तीन दोस्तों में बाँटनी हैं। सबको बराबर दो।'], share(12, 3)],
    ['shapes', ['Halves and quarters', 'आधा और चौथाई'], ['Make a whole circle out of 4 quarters.', 'चार चौथाई टुकड़ों से पूरा गोला बनाओ।'], fill('fraction', 4)],
    ['shop', ['Money', 'पैसे'], ['These apples cost 7 rupees. Pay with your coins.', 'ये सेब सात रुपये के हैं। अपने सिक्कों से पैसे दो।'], coins(7)],
    ['clock', ['Tell the time', 'समय बताओ'], ['It is 3 o’clock. Turn the hand to 3.', 'तीन बज गए हैं। घड़ी की सुई तीन पर घुमाओ।'], clock(3)],
    ['measure', ['Length and weight', 'लंबाई और वज़न'], ['How heavy is the parcel? Add weights until both sides are level.', 'यह डिब्बा कितना भारी है? बाट रखो, जब तक तराज़ू बराबर न हो जाए।'], fill('balance', 4)],
    ['shapes', ['Spatial reasoning', 'जगह पहचानो'], ['Put the star above the square.', 'तारे को चौकोर के ऊपर रखो।'], spatial],
    ['shop', ['Word problems', 'कहानी वाला सवाल'], ['The shop has 5 apples. Meena buys 2. Take them off the shelf for her.', 'दुकान में पाँच सेब हैं। मीना ने दो खरीदे। उसके लिए दो सेब उठा लो।'], take(3, 5)],
  ],
};

/**
 * Gives names to the two positions of a row's text, so that code outside this module never depends
 * on which language came first.
 */
const words = ([en, hi]: [string, string]): Words => ({ en, hi });

/**
 * Object.entries visits whole-number keys in rising order, so the bands run from 2 to 6 however
 * they are written above. Each row is first paired with its age, turned back from text into a
 * number, and the bands are joined into one list. Only then is the index taken; inside the first
 * step it would begin again at zero for each age. The const assertion keeps each pair a tuple, so
 * the age and the row keep their separate types.
 */
export const lessons: readonly Lesson[] = Object.entries(rows)
  .flatMap(([age, band]) => band.map((row) => [Number(age), row] as const))
  .map(([age, [toy, title, prompt, task]], index) => ({ number: index + 1, age, toy, title: words(title), prompt: words(prompt), task }));
