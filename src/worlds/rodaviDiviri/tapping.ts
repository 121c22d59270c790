/** Things with two states that a child can name, like open and shut. */
export const switches: ReadonlySet<string> = new Set(['front-door', 'window', 'papa', 'tiffin', 'kettle', 'peacock', 'fossil', 'nest', 'blocks', 'school-van', 'umbrella', 'traffic']);

/** A second touch turns these back from where they are. */
export const interruptible: ReadonlySet<string> = new Set(['front-door', 'window', 'papa', 'tiffin', 'peacock', 'fossil', 'school-van', 'umbrella']);

/** The first touch leads to a result, which later ones repeat: a mango lies on the ground, the pot is full. */
export const repeatFromResult: ReadonlySet<string> = new Set(['mango-tree', 'hand-pump', 'watering-can', 'marbles', 'palm']);

/** They also stir by themselves. */
export const livingIds: ReadonlySet<string> = new Set(['parrot', 'pigeon', 'bees', 'cow', 'goat', 'horse', 'hen', 'duck', 'dog', 'cat', 'rabbit', 'tortoise', 'owl', 'monkey', 'peacock', 'butterfly', 'elephant', 'giraffe', 'lion', 'tiger', 'rhino', 'deer', 'bear', 'zebra', 'croc', 'snake', 'pterosaur', 'trex', 'triceratops', 'stego', 'brachio', 'ankylo', 'diplo', 'para', 'spino', 'pachy', 'raptor', 'baryonyx', 'gull', 'pelican', 'beach-crab', 'jelly', 'manta', 'dolphin', 'whale', 'clownfish', 'angelfish', 'seahorse', 'octopus', 'shark', 'puffer', 'starfish', 'hermit']);
