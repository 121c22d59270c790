/** Hinglish lines that every activity shares, in Devanagari, word for word. */
export const everyActivity: Readonly<Record<string, string>> = {
  'Main Varumi hoon. Saath try karein!': 'मैं वरुमी हूँ। साथ ट्राई करें!',
  'Main Rupo hoon. Chalo discover karein!': 'मैं रुपो हूँ। चलो डिस्कवर करें!',
  'Main Uvi hoon. Saath dhoondhein!': 'मैं उवी हूँ। साथ ढूँढें!',
  'Mera haath dekho, phir tum karo!': 'मेरा हाथ देखो, फिर तुम करो!',
  'Phir se dekho. Jawab badal lo.': 'फिर से देखो। जवाब बदल लो।',
  'Wah, shaabaash!': 'वाह, शाबाश!',
  'Bahut badhiya! Ghar mein batao, tumne kya kiya.': 'बहुत बढ़िया! घर में बताओ, तुमने क्या किया।',
  'Aage badhne se pehle ek baar phir dekho.': 'आगे बढ़ने से पहले एक बार फिर देखो।',
  'Kaunsa ramp zyada tez hoga? Ek chuno, ya bas roll karo.': 'कौनसा रैंप ज़्यादा तेज़ होगा? एक चुनो, या बस रोल करो।',
};
