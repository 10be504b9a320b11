/*
 * Builds the content repositories from what a service locator holds. Each function takes the
 * locator, looks up the API clients and services that one class needs, and passes them to its
 * constructor. Nothing is kept here between calls, so calling a function twice constructs two
 * objects. The lookups happen during the call, so the dependencies must be registered before it.
 */
import { ImageServiceBase } from 'kub_platform';
import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { HttpClient } from 'sarvo_http';
import { IEnumerationsRepository, Logger } from 'sarvo_shared_core';
import { BlogPostApi, BlogPostV2Api } from 'selfcareapi/blogPosts';
import { CommunicationChannelsApi } from 'selfcareapi/communicationChannels';
import { DocumentV2Api } from 'selfcareapi/contentDocuments';
import { EnumerationsApi } from 'selfcareapi/enumerations';
import { PromosApi } from 'selfcareapi/promotions';
import { UserV2Api } from 'selfcareapi/userProfiles';
import { BlogsRepository } from './BlogsRepository.ts';
import { ContactUsRepository } from './ContactUsRepository.ts';
import { DocumentFiles } from './DocumentFiles.ts';
import { DocumentsRepository } from './DocumentsRepository.ts';
import { FaqVotes } from './FaqVotes.ts';
import { PromotionsRepository } from './PromotionsRepository.ts';

/**
 * Posts and favourites come from two different API classes, so both must be registered.
 */
export const blogsRepository = (di: ServiceLocator) =>
  new BlogsRepository({
    posts: di.get(BlogPostV2Api),
    favourites: di.get(BlogPostApi),
    images: di.get(ImageServiceBase),
    logger: di.get(Logger),
  });

export const promotionsRepository = (di: ServiceLocator) =>
  new PromotionsRepository({
    api: di.get(PromosApi),
    images: di.get(ImageServiceBase),
    logger: di.get(Logger),
  });

export const contactUsRepository = (di: ServiceLocator) =>
  new ContactUsRepository({
    api: di.get(CommunicationChannelsApi),
    enumerations: di.get(IEnumerationsRepository),
    logger: di.get(Logger),
  });

/**
 * Takes the raw EnumerationsApi, whereas contactUsRepository takes IEnumerationsRepository.
 */
export const documentsRepository = (di: ServiceLocator) =>
  new DocumentsRepository({
    documents: di.get(DocumentV2Api),
    enumerations: di.get(EnumerationsApi),
    profiles: di.get(UserV2Api),
    logger: di.get(Logger),
  });

/**
 * HttpClient is looked up under a name; a client registered without it does not answer this
 * lookup.
 */
export const documentFiles = (di: ServiceLocator) =>
  new DocumentFiles(di.get(HttpClient, 'tiro_api_zud'), di.get(Logger));

export const faqVotes = (di: ServiceLocator) => new FaqVotes(di.get(KubStorageProvider));
