/*
 * Answers who the user is and for whom they can act. The user is the person who logged in, while
 * the holder is the person or company chosen at the moment; the profiles list the person first and
 * then the companies.
 */
import type { CompanyDetails, PersonDetails, Profile, Profiles, Username } from '@/api/answers/profile';
import { activated } from '../books/cheques/signatures';
import { companies, namesOf, personOf } from '../books/people';
import { type CustomerQuestion, refuse, subject } from '../subject';

export const profile = subject((on) => {
  on.get<Profiles>('Profile/GetUserProfiles', (question) => ({
    customers: [question.user.person, ...question.user.companies].map((id) => profileOf(question, id)),
    currentCustomer: profileOf(question, question.holder),
  }));

  on.get<Username>('Profile/GetUsername', ({ bank, user }) => ({
    username: user.username,
    fullName: namesOf(bank, user.person).fullName,
    image: '',
  }));

  on.get<PersonDetails>('Profile/GetUserDetails', ({ bank, user }) => {
    // Taken out by name so that the rest can be sent; a field added to the person in the books
    // reaches the app unless it is listed here.
    const { id, name, family, cardSerial, ...details } = personOf(bank, user.person);
    return details;
  });

  on.get<CompanyDetails>('Profile/GetCompanyDetails', ({ bank, holder }) => {
    const company = companies(bank).find((one) => one.id === holder);
    // While the holder is the person, no company has that id and the request is refused.
    if (!company) return refuse('نخست شرکت را انتخاب کنید.', 'Choose the company first.');
    const { id, ...details } = company;
    return details;
  });

  on.post('SyncUserInfo', () => {});
});

/**
 * A null id marks the user's own profile. For person 1 with company 5 the ids are null and 5; the
 * title changes with the profile, but username and fullName stay the user's.
 */
function profileOf({ bank, user }: CustomerQuestion, id: number): Profile {
  return {
    commercialCustomerId: id === user.person ? null : id,
    title: namesOf(bank, id).fullName,
    username: user.username,
    fullName: namesOf(bank, user.person).fullName,
    isChakadActivated: Boolean(activated(bank)[id]),
  };
}
