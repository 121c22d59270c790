/** Hinglish lines that every activity shares, in Devanagari, word for word. */
export const common: Readonly<Record<string, string>> = {
  'Namaste, main Varumi!': 'नमस्ते, मैं वारुमी!',
  'Namaste, main Rupo!': 'नमस्ते, मैं रूपो!',
  'Namaste, main Uvi!': 'नमस्ते, मैं उवी!',
  'Mera haath dekho!': 'मेरा हाथ देखो!',
  'Phir se dekho. Jawab badal lo.': 'फिर से देखो। जवाब बदल लो।',
  'Shaabaash! Kar liya!': 'शाबाश! कर लिया!',
  'Bahut badhiya! Apne bade ko batao, kya mila.': 'बहुत बढ़िया! अपने बड़े को बताओ, क्या मिला।',
  'Aage badhne se pehle ek baar phir dekho.': 'आगे बढ़ने से पहले एक बार फिर देखो।',
  'Kaunsa ramp zyada tez hoga? Ek chuno, ya bas roll karo.': 'कौनसा रैंप ज़्यादा तेज़ होगा? एक चुनो, या बस रोल करो।',
};
