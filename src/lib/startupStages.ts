/** The moments that start-up has reached, in the order it reached them. Kept in memory only. */
const stages = new Set<string>();

export function markStartupStage(stage: string) {
  stages.add(stage);
}
