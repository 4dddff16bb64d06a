import dayjs from 'dayjs';

export const LINK_STATUS = { pending: 1, accepted: 2, declined: 3 };

/** The parent wants to see the child's holdings. They can once the child has agreed. */
export interface Link {
  parentId: number;
  childId: number;
  status: number;
  rejects: number;
  lastRejectDate?: string;
}

/** Members of the customers' families. They have holdings, but can't sign in. */
export const relatives = [
  { id: 601, name: 'Vikram Raghunathan' },
  { id: 602, name: 'Ishaan Raghunathan' },
  { id: 603, name: 'Meenakshi Sundareswaran Raghunathan' },
  { id: 604, name: 'Savitri Raghunathan' },
  { id: 605, name: 'Balakrishnan Raghunathan' },
  { id: 606, name: 'Deepa Raghunathan' },
  { id: 607, name: 'Aditi Raghunathan' },
  { id: 608, name: 'Gautam Raghunathan' },
  { id: 609, name: 'Nandini Raghunathan' },
  { id: 610, name: 'Zoya Sheikh' },
  { id: 611, name: 'Farhan Sheikh' },
  { id: 612, name: 'Jasleen Kaur Gill' },
];

const daysAgo = (days: number) => dayjs().subtract(days, 'day').subtract(1, 'hour').toISOString();

const link = (parentId: number, childId: number, status: number, declined: string[] = []): Link => ({
  parentId,
  childId,
  status,
  rejects: declined.length,
  lastRejectDate: declined.at(-1),
});

const { pending, accepted, declined } = LINK_STATUS;

/** The initial links: who can see whose holdings, and open requests. */
export const seededLinks = (): Link[] => [
  // FULL can see three people's holdings, one person can see FULL's, and two have asked to.
  ...[601, 602, 603].map(childId => link(101, childId, accepted)),
  link(606, 101, accepted),
  link(604, 101, pending),
  link(605, 101, pending),
  link(101, 607, pending),
  link(101, 608, declined, [daysAgo(3)]),
  link(101, 609, declined, [daysAgo(8)]),
  // KYC has two requests, SELLER has one.
  link(610, 105, pending),
  link(611, 105, pending),
  link(612, 120, pending),
];
