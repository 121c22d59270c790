/** What the workbook's screens say to those who can read. */
import { both } from '../content/workbook/bothLanguages';

/**
 * Each call passes the English text first and its Hindi counterpart second, so a new entry must
 * keep that order. Some texts depend on others: the English of noVoice names the button text held
 * in tryVoice, so rewording one means rewording both. restartNeeded asks for an app restart before
 * voice is tried again, while noVoice invites another try at once, so they are not
 * interchangeable. The revisit text promises that trying now is not recorded as a delayed check,
 * and aboutNotes that skipped, supported and independent responses are recorded separately; what
 * is saved has to agree with both.
 */
export const activityWords = {
  learningClosed: both('Learning access must be freshly checked before this activity.', 'गतिविधि से पहले सीखने के प्रवेश की नई जाँच चाहिए।'),
  checkingRevisit: both('Checking the saved revisit for this profile…', 'इस प्रोफ़ाइल की सुरक्षित वापसी जाँच रहे हैं…'),
  noRevisit: both('This saved revisit is not available for the current profile.', 'यह सुरक्षित वापसी अभी इस प्रोफ़ाइल के लिए नहीं है।'),
  noActivity: both('Choose an available activity and child profile.', 'मौजूद गतिविधि और बच्चे की प्रोफ़ाइल चुनें।'),
  journeys: both('Activity journeys', 'गतिविधियों के सफ़र'),
  backToJourneys: both('Back to journeys', 'सफ़र पर वापस'),
  deferred: both('Ready for another day', 'दूसरे दिन के लिए तैयार'),
  deferredMore: both(
    'Come back to this activity on this device when you are ready for a new little challenge.',
    'नए छोटे सवाल के लिए तैयार होकर इसी डिवाइस पर इस गतिविधि में वापस आओ।',
  ),
  finished: both('All done for now', 'अभी के लिए पूरा हुआ'),
  finishedMore: both('Take a little break. You can come back and explore again.', 'थोड़ा आराम करो। फिर वापस आकर खोज सकते हो।'),
  notes: both('Learning notes for grown-ups', 'बड़ों के लिए सीखने के नोट'),
  hideNotes: both('Hide learning notes', 'सीखने के नोट छिपाएँ'),
  aboutNotes: both(
    'These notes describe this session, not mastery. Skipped, supported and independent responses are recorded separately.',
    'ये नोट इस सत्र की जानकारी हैं, महारत का दावा नहीं। छोड़े गए, मदद वाले और अपने जवाब अलग दर्ज हैं।',
  ),
  step: both('Step', 'कदम'),
  restartNeeded: both(
    'Audio did not close safely. Please ask a grown-up to restart the app before trying voice again.',
    'आवाज़ सुरक्षित ढंग से बंद नहीं हुई। फिर कोशिश करने से पहले बड़े से ऐप दोबारा शुरू करने को कहें।',
  ),
  noVoice: both('I could not play the voice. Tap Try voice again, or come back in a moment.', 'आवाज़ नहीं चल पाई। फिर कोशिश करो या थोड़ी देर में वापस आओ।'),
  revisit: both(
    'This is a fresh-format revisit. You can save it for another sitting, or try now. Trying now is not recorded as a delayed check.',
    'यह नए तरीके से फिर जाँचने का सवाल है। बाद के लिए रखें या अभी करें। अभी करने को देर बाद की जाँच नहीं कहेंगे।',
  ),
  saveForLater: both('Save this fresh check for later', 'यह नया सवाल बाद के लिए रखें'),
  welcomeBack: both('Welcome back. Tap below when you are ready.', 'फिर से स्वागत है। तैयार होकर नीचे छुओ।'),
  unsaved: both(
    'Your progress has not saved yet. Keep this screen open and ask a grown-up for help.',
    'तुम्हारी प्रगति अभी सुरक्षित नहीं हुई। यह स्क्रीन खुली रखो और किसी बड़े से मदद माँगो।',
  ),
  help: both('Help with this step', 'इस कदम में मदद'),
  hearAgain: both('Hear again', 'फिर सुनें'),
  hint: both('Hint', 'संकेत'),
  showMe: both('Show me', 'दिखाएँ'),
  seeHow: both('See how', 'कैसे होता है सुनें'),
  hearFeedback: both('Hear feedback', 'कैसे होता है सुनें'),
  tryAgain: both('Try again', 'फिर कोशिश करें'),
  next: both('Next step', 'अगला कदम'),
  skip: both('Skip this step', 'यह कदम छोड़ें'),
  adultHelp: both('Adult supplied content help', 'बड़े ने जवाब समझने की मदद दी'),
  newSession: both('Start a new session', 'नया सत्र शुरू करें'),
  aboutHelp: both(
    'No microphone or child recording is required. Pictures and invented data are teaching representations. Earlier teaching, hints/models and parent reports do not establish mastery.',
    'माइक या बच्चे की रिकॉर्डिंग ज़रूरी नहीं। चित्र और काल्पनिक आँकड़े सीखने के लिए हैं। पहले पढ़ना, संकेत, मॉडल या अभिभावक की बात महारत सिद्ध नहीं करते।',
  ),
  backToActivity: both('Back to my activity', 'मेरी गतिविधि पर वापस'),
  moreHelp: both('More help', 'और मदद'),
  hearStep: both('Hear this step', 'इस कदम की आवाज़ सुनें'),
  tryVoice: both('Try voice again', 'आवाज़ फिर चलाएँ'),
  pause: both('Pause', 'रोकें'),
  resume: both('Resume', 'जारी रखें'),
} as const;

/**
 * What the child is told after answering, one entry for each kind of outcome. Only target says
 * that the child worked it out. unscored thanks the child without judging, uncertain asks for the
 * idea in another form, and other invites a second try or a clue without calling the answer wrong.
 * Keep that tone when rewording.
 */
export const answerWords = {
  unscored: both('Thank you for sharing your idea. Let’s look together.', 'अपना विचार बताने के लिए धन्यवाद। साथ देखें।'),
  target: both('You worked it out! Ready for the next step?', 'तुमने कर लिया! अगले कदम के लिए तैयार?'),
  uncertain: both('Show me another way. You can point or choose.', 'दूसरे तरीके से दिखाओ। इशारा करो या चुनो।'),
  other: both('Let’s look again. You can try again or ask for a clue.', 'फिर देखो। दोबारा कोशिश करो या संकेत माँगो।'),
} as const;

/**
 * Some keys also occur in the other groups with different text: learningClosed in activityWords,
 * unscored in answerWords and title in entryWords, so check which group a screen reads from.
 * historyFailed and noHistory must stay apart, because a failed load does not mean that nothing
 * was saved. The 200 in aboutHistory is plain text in both languages and follows no constant, so
 * it has to be edited by hand if the number of listed sessions changes.
 */
export const listWords = {
  learningClosed: both('Learning access is required.', 'सीखने की सुविधा चाहिए।'),
  home: both('Activity home', 'गतिविधियाँ'),
  title: both('My workbook', 'मेरी कार्यपुस्तिका'),
  allClasses: both('All classes', 'सभी कक्षाएँ'),
  myClass: both('My class', 'मेरी कक्षा'),
  history: both('Practice history', 'अभ्यास का रिकॉर्ड'),
  onDevice: both('On this device', 'इस डिवाइस पर'),
  historyFailed: both('Practice history couldn’t load.', 'अभ्यास का रिकॉर्ड नहीं खुला।'),
  noHistory: both('No workbook sessions saved yet.', 'अभी कोई अभ्यास सत्र सेव नहीं है।'),
  aboutHistory: both('The latest 200 local sessions show attempts and support separately.', 'यहाँ हाल के 200 स्थानीय सत्रों में प्रयास और मदद अलग-अलग दिखते हैं।'),
  earlierEdition: both('Earlier edition', 'पुराना संस्करण'),
  unscored: both('Unscored observation', 'बिना अंक का अवलोकन'),
} as const;

/**
 * A title, a line of explanation and the text of the control that leads on to the journeys. The
 * explanation promises approved activities, companion recordings and fresh examples, so it stays
 * true only while the journeys offer all three.
 */
export const entryWords = {
  title: both('Notice, learn and try', 'देखें, सीखें और आज़माएँ'),
  about: both('Approved activity journeys with companion recordings and fresh examples.', 'मंज़ूर गतिविधियों में साथी की रिकॉर्डिंग और नए उदाहरण।'),
  browse: both('Browse activity journeys', 'गतिविधियों के सफ़र देखें'),
} as const;

/**
 * The keys can serve as lookup values: statusWords['in_progress'] gives the pair for a session
 * under way. A status outside these three finds undefined at run time, so a new status needs its
 * words here as well. The underscore is part of the key and cannot be changed to camel case
 * without changing whoever looks it up.
 */
export const statusWords = {
  finished: both('Finished', 'पूरा'),
  stopped: both('Stopped', 'रुका'),
  in_progress: both('In progress', 'जारी'),
} as const;
