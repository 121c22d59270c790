/** What makes a child want to read a line, by the line itself. */
export const lineHints: Readonly<Record<string, string>> = {
  'Sam sat.': 'Sam is a name, so it starts with a big letter. What did Sam do?',
  'Tap a tin pan.': 'Knock, knock! What do we tap? Read slowly to the end.',
  'A cat sat.': 'Somebody sat. Read the word in the middle to find out who!',
  'Mum got a hug.': 'Somebody got a hug. The first word tells you who.',
  'A dog is in bed!': 'Somebody funny is in bed. Read the second word!',
  'A fish in a shop!': 'Somebody wet went to the shop. Who was it?',
  'I see a sheep.': 'What do I see? The last word says baa!',
  'The hat is big.': 'What is the hat like? The last word tells you.',
  'Naani has a red bag.': 'Naani has a bag. What colour is it?',
  'लाल नाव': 'नाव कैसी है? पहला शब्द उसका रंग बताता है।',
  'नीली किताब': 'किताब किस रंग की है? पहला शब्द पढ़ो।',
  'गुलाब का फूल': 'यह कौन-सा फूल है? पहला शब्द पढ़ो।',
  'मेज़ पर सेब': 'मेज़ पर क्या रखा है? आखिरी शब्द पढ़ो।',
  'मोर और कौआ': 'यहाँ दो पक्षी हैं। पहला बारिश में नाचता है!',
  'माला लाल है।': 'माला किस रंग की है? बीच वाला शब्द पढ़ो।',
  'एक नन्हा दाना था।': 'दाना कितना बड़ा था? दूसरा शब्द पढ़ो।',
};

/** Something to think about with a story, by its name. */
export const storyThoughts: Readonly<Record<string, string>> = {
  'Nap time, cat!': 'Why was the cat so sleepy? What do you think?',
  'Sheep in the shop!': 'What does the sheep want to buy? What do you think?',
  'Big hat, tiny hat!': 'Dad in a tiny hat! Can you see him in your head?',
  'What is in the bag?': 'What would you like to find in Naani’s bag?',
  'मीना की माला!': 'तुम्हें किस रंग की माला पसंद है?',
  'दाना क्यों कूदा?': 'गरम कड़ाही में दाना क्यों कूदता है? सोचो!',
};
