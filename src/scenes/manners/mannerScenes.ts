/** What the manners pictures show, for whoever hears them. */
import type { TextPair } from '../../content/weekly/activity';
import type { Manner } from '../../content/weekly/manners';

/**
 * `KindnessPicture` hides its drawing from screen readers and gives this sentence as the label, so
 * it is all that a listener learns of the picture. There is one text and no pair of before and
 * after, because that picture does not change.
 */
export const kindnessText: TextPair = {
  en: 'Two friends face each other in a garden, ready to try a kind action together.',
  hi: 'बगीचे में दो दोस्त आमने-सामने खड़े हैं और मिलकर एक अच्छी आदत आज़माने के लिए तैयार हैं।',
};

/**
 * `MannerScene` reads this by scene, then by moment, then by language, and uses the sentence as
 * the label of the whole picture. For 'tidy' in English it starts with the scattered crayons, and
 * changes to the crayons back in the pot once the demonstration has reached its end; without a
 * demonstration the text of before stays. The Record type asks for both moments for every
 * `Manner`, so a new habit cannot be added without them. The order of the entries does not matter
 * here, since they are found by name. When a picture is redrawn, its sentences in both languages
 * have to follow.
 */
export const mannerTexts: Readonly<Record<Manner, { before: TextPair; after: TextPair }>> = {
  include: {
    before: {
      en: 'Two children play with a ball while another child watches the game alone nearby.',
      hi: 'दो बच्चे गेंद खेल रहे हैं। एक और बच्चा थोड़ी दूर अकेला खेल देख रहा है।',
    },
    after: { en: 'The three children now play together.', hi: 'अब तीनों बच्चे साथ खेलते हैं।' },
  },
  'offer-help': {
    before: {
      en: 'A child holds a box with toy blocks scattered nearby. A friend stands beside them, with empty hands.',
      hi: 'एक बच्चा डिब्बा पकड़े है और पास में खिलौने के गुटके बिखरे हैं। एक दोस्त खाली हाथ पास खड़ा है।',
    },
    after: { en: 'The friends put the fallen blocks back together.', hi: 'दोस्त मिलकर गिरे गुटके वापस रखते हैं।' },
  },
  please: {
    before: {
      en: 'A child looks at a cup of water on a table. A grown-up stands beside the water jug.',
      hi: 'एक बच्चा मेज़ पर रखे पानी के गिलास को देख रहा है। पानी के जग के पास एक बड़े खड़े हैं।',
    },
    after: { en: 'The child asks politely and the grown-up offers water.', hi: 'बच्चा प्यार से पूछता है और बड़े पानी देते हैं।' },
  },
  'thank-you': {
    before: {
      en: 'One friend has brought a picture book and is handing it to another child.',
      hi: 'एक दोस्त चित्रों की किताब लाया है और दूसरे बच्चे को दे रहा है।',
    },
    after: { en: 'The child holds the book and thanks their friend.', hi: 'बच्चा किताब लेकर दोस्त को धन्यवाद देता है।' },
  },
  listen: {
    before: {
      en: 'One child is talking about a kite. Their friend stands nearby with a story of their own to share.',
      hi: 'एक बच्चा पतंग के बारे में बोल रहा है। पास खड़ा दोस्त भी अपनी कहानी सुनाना चाहता है।',
    },
    after: { en: 'The girl has her turn to talk while the boy listens.', hi: 'अब लड़की बोलती है और लड़का सुनता है।' },
  },
  borrow: {
    before: {
      en: 'Two children are drawing. One drawing needs a colour. A red crayon rests beside the other child’s paper.',
      hi: 'दो बच्चे चित्र बना रहे हैं। एक चित्र में रंग भरना बाकी है। लाल रंग की पेंसिल दूसरे बच्चे के कागज़ के पास रखी है।',
    },
    after: { en: 'The friend agrees and offers the red crayon.', hi: 'दोस्त हाँ कहकर लाल पेंसिल देता है।' },
  },
  tidy: {
    before: {
      en: 'A finished drawing and scattered shared crayons are on a table beside an empty crayon pot. Another child is arriving.',
      hi: 'मेज़ पर एक बना हुआ चित्र, बिखरी रंगीन पेंसिलें और खाली पेंसिलदान है। एक और बच्चा आ रहा है।',
    },
    after: { en: 'The crayons are back in the pot for the next child.', hi: 'अगले बच्चे के लिए पेंसिलें पेंसिलदान में हैं।' },
  },
  repair: {
    before: {
      en: 'A block tower has fallen between two friends. One friend looks upset while the other notices what happened.',
      hi: 'दो दोस्तों के बीच गुटकों की मीनार गिर गई है। एक दोस्त उदास है और दूसरा देख रहा है कि क्या हुआ।',
    },
    after: { en: 'Both friends rebuild the tower together.', hi: 'दोनों दोस्त मिलकर मीनार फिर बनाते हैं।' },
  },
};
