import { trackButtonClickEvent, useGetAnalyticsData } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';

const { pages, actions, channel } = analyticsKeys;

/** Records what was pressed on the Discover tab. */
export function useDiscoverEvent() {
  const adobeObj = useGetAnalyticsData();
  return (linkName: string) =>
    trackButtonClickEvent(pages.Discover, linkName, actions.CTA, { channel: channel.Discover, adobeObj });
}
