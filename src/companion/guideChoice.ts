/** Which companion guides the learning screens. */
interface GuideRoom {
  switching: boolean;
  narrator: string;
  /** The companions that the family's account opens; unknown until the account is there. */
  offered: readonly string[] | undefined;
  companion: string;
  /** This child's own choice since the app started. */
  chosen: string | undefined;
}

const guides = ['tavro', 'pelu'];

export function guideChoice({ switching, narrator, offered = ['tavro'], companion, chosen }: GuideRoom) {
  if (!switching) return { id: narrator, available: [narrator] };
  const available = offered.filter((id) => guides.includes(id));
  const wanted = chosen ?? companion;
  return { id: available.includes(wanted) ? wanted : (available[0] ?? 'tavro'), available };
}
