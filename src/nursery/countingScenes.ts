const scenes = ['parcels', 'cups', 'drums'] as const;
type CountingScene = (typeof scenes)[number];

/** Counting to three has addresses among the activities. */
export const sceneFromRoute = (id: string): CountingScene | undefined => scenes.find((scene) => id === `counting-three-${scene}`);
