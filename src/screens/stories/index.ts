export {addStoryMiddlewareListeners} from './listeners'
export {StoryModal} from './StoryModal'
export {StoryWidget} from './StoryWidget'
export {getShownStories} from './useStories'
