import { type CurrentUser, isInsider, type SignOnStatus } from 'sarvo_shared_core';

const groups: Readonly<Record<SignOnStatus, string>> = {
  anonymous: 'guests',
  registered: 'prospects',
  client: 'customers',
};

/** What the lender writes to many at once reaches a device by these topics. Its own staff gets the trials too. */
export function topicsOf(user: CurrentUser): readonly string[] {
  const topics = [
    'topic-users-all',
    ...(user.signOnState ? [`topic-users-${groups[user.signOnState]}`] : []),
  ];
  return isInsider(user) ? [...topics, ...topics.map((topic) => `x-test-${topic}`)] : topics;
}
