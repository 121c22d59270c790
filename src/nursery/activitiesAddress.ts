type Parameter = string | string[] | undefined;

/** The current address of what older links and other screens call the nursery plan. */
export function activitiesAddress({ collection, week, number }: Record<string, Parameter>) {
  if (collection === 'counting') return '/learn';
  const wanted = week || number;
  return wanted ? ({ pathname: '/little-activities', params: { week: wanted } } as const) : '/little-activities';
}
