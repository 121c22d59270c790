/**
 * Recognises a question that is nothing more than a wish to stop, in English or Hindi.
 */
const goodbyes = [
  ...['stop', 'stop talking', 'stop listening', 'stop conversation', 'bye', 'bye bye', 'goodbye', 'cancel', 'nothing', 'never mind'],
  ...['बंद करो', 'बस करो', 'रुक जाओ'],
];
/**
 * Anchored at both ends: 'OK stop.' matches, but 'stop the music' does not and stays an ordinary
 * question.
 */
const goodbye = new RegExp(`^(?:(?:okay|ok|please)\\s+)?(?:${goodbyes.join('|')})[.!?\\s]*$`, 'i');

/** The child has had enough. */
export const isGoodbye = (question: string) => goodbye.test(question);
