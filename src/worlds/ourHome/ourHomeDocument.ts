import ourHomePage from '../../../generated/pages/ourHome';

export const ourHomeDocument: string = ourHomePage;
