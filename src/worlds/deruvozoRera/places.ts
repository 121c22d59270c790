/** The four places of the street, the things that are found in each, and the colour of their letters. */
export const places = {
  kitchen: {
    lead: 'milk',
    letters: '#267f75',
    words: 'tea milk cup roti kettle spoon bowl plate pan egg bread butter rice dal jar lid idli dosa tiffin banana',
  },
  lane: {
    lead: 'bus',
    letters: '#397aa7',
    words: 'car bus auto bag book pencil eraser chalk cycle bell wheel pump train ticket flag clock shoe sock cap bottle',
  },
  market: {
    lead: 'mango',
    letters: '#a94c34',
    words: 'mango lime peas corn apple guava pear basket carrot beet onion sack tomato chilli lemon scale coconut jug glass straw',
  },
  courtyard: {
    lead: 'dog',
    letters: '#4f7851',
    words: 'dog ball pot tap bucket mug soap towel kite spool leaf windmill drum stick top marble seed flower hen chick',
  },
} as const;

export type Place = keyof typeof places;

export const placeNames = Object.keys(places) as Place[];

/** Every toy's word, place by place. */
export const toyWords = placeNames.flatMap((place) => places[place].words.split(' '));
