/** The companions without their pictures, so that the service and the tools can read them too. */
export const companions = [
  {
    id: 'tavro',
    name: 'Tavro',
    description: 'Reading, clear explanations, and gentle encouragement. Tavro makes room for trying again.',
    color: '#E2F3E6',
  },
  {
    id: 'pelu',
    name: 'Varumi',
    description: 'Science questions, inventions, and curious what-if ideas. There’s always something new to discover.',
    color: '#E0F2FF',
  },
  {
    id: 'rupo',
    name: 'Rupo',
    description: 'Nature, places, and everyday discoveries. Rupo loves noticing the little things around us.',
    color: '#FFF0CF',
  },
  {
    id: 'uvi',
    name: 'Uvi',
    description: 'Stories, imagination, and explaining ideas creatively. Uvi brings a little sparkle to making and telling.',
    color: '#FFE3D5',
  },
  {
    id: 'space-fox',
    name: 'Zirav Azu',
    description: 'A gentle space explorer for stories and discoveries.',
    color: '#EDE6FF',
  },
] as const;

/**
 * The union of the ids above, from 'tavro' to 'space-fox'. It depends on the `as const`, without
 * which it would widen to string. A companion added to the list joins the type by itself, and
 * companionPosters then does not compile until the new id has a poster there.
 */
export type CompanionId = (typeof companions)[number]['id'];
