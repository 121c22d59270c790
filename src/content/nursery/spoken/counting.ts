/** Hinglish lines of counting to three in Devanagari, word for word: “Do.” is a number here, no English verb. */
export const counting: Readonly<Record<string, string>> = {
  'Naav par teen parcels rakho.': 'नाव पर तीन पार्सल रखो।',
  'Pehle ek parcel naav par rakho.': 'पहले एक पार्सल नाव पर रखो।',
  'Teenon guests ko ek-ek cup do.': 'तीनों गेस्ट को एक-एक कप दो।',
  'Khaali saucer dhoondo. Wahan ek cup rakho.': 'खाली सॉसर ढूँढो। वहाँ एक कप रखो।',
  'Dhol suno. Phir teen baar tap karo.': 'ढोल सुनो। फिर तीन बार टैप करो।',
  'Phir suno. Ek-ek beat ke saath tap karo.': 'फिर सुनो। एक-एक बीट के साथ टैप करो।',
  'Ek.': 'एक।',
  'Do.': 'दो।',
  'Teen.': 'तीन।',
};
