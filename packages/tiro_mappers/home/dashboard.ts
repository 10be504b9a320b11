/*
 * Maps the replies behind the home dashboard: action belt widgets, user widgets and feedback
 * categories. They differ in how they take gaps. Belt widgets are copied as they come, a user
 * widget must have an id, and a category without id or title gets empty text.
 */
import type { Logger } from 'sarvo_shared_core';
import type { LocalizedUserJourneyFeedbackCategory } from 'selfcareapi/feedback';
import type {
  ActionBeltWidget,
  UserActionBeltWidgetsResponse,
  UserWidgetsDto,
  WidgetDto,
} from 'selfcareapi/widgets';
import type { FeedbackCategory, UserActionBeltWidget, UserWidget, UserWidgetsList } from 'tiro_domain';
import { mapEach } from '../mapping/mapEach.ts';
import { mapper } from '../mapping/mapper.ts';
import { copy, or, required } from '../mapping/rules.ts';

const actionBeltWidget = mapper<ActionBeltWidget, UserActionBeltWidget>({
  id: copy,
  title: copy,
  description: copy,
  actionUrl: copy,
  iconUrl: copy,
  trackingLabel: copy,
  badge: copy,
  featureFlagName: copy,
});

export const ApiUserActionBeltWidgetsListDtoMapper = {
  toDomain: ({ widgets = [] }: UserActionBeltWidgetsResponse): readonly UserActionBeltWidget[] =>
    widgets.map(actionBeltWidget.toDomain),
};

const widget = mapper<WidgetDto, UserWidget>({ id: required });

export const ApiUserWidgetsListDtoMapper = {
  toDomain: ({ widgets }: UserWidgetsDto, logger: Logger): UserWidgetsList => ({
    widgets: mapEach(widgets, widget.toDomain, logger),
  }),
};

export const ApiFeedbackCategoryMapper = mapper<LocalizedUserJourneyFeedbackCategory, FeedbackCategory>({
  id: or(''),
  title: or(''),
});
