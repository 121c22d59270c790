/** Hinglish lines that every activity shares, in Devanagari, word for word. */
export const common: Readonly<Record<string, string>> = {
  'Namaste, main Varumi hoon! Chalo, saath khelein.': 'नमस्ते, मैं वारुमी हूँ! चलो, साथ खेलें।',
  'Namaste, main Rupo hoon! Dekho, kya mila.': 'नमस्ते, मैं रूपो हूँ! देखो, क्या मिला।',
  'Namaste, main Uvi hoon! Chalo, pata karein.': 'नमस्ते, मैं उवी हूँ! चलो, पता करें।',
  'Pehle mujhe dekho. Phir tum karo.': 'पहले मुझे देखो। फिर तुम करो।',
  'Phir se dekho. Jawab badal lo.': 'फिर से देखो। जवाब बदल लो।',
  'Shaabaash! Ab aage kya karein?': 'शाबाश! अब आगे क्या करें?',
  'Bahut badhiya! Apne bade ko batao, kya mila.': 'बहुत बढ़िया! अपने बड़े को बताओ, क्या मिला।',
  'Aage badhne se pehle ek baar phir dekho.': 'आगे बढ़ने से पहले एक बार फिर देखो।',
  'Kaunsa ramp zyada tez hoga? Ek chuno, ya bas roll karo.': 'कौनसा रैंप ज़्यादा तेज़ होगा? एक चुनो, या बस रोल करो।',
};
