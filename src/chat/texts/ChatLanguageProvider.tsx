/*
 * Gives the components below it the chat's locale and a translate function bound to it. The same
 * locale goes to `setChatLocale`, so texts asked for outside components come out in the same
 * language.
 */
import {createContext, type PropsWithChildren, useContext} from 'react'
import {type ChatLocale, type ChatTranslate, createChatTranslate, setChatLocale} from './translate'

export interface ChatLanguage {
  locale: ChatLocale
  t: ChatTranslate
}

/**
 * Null stands for "no provider above", which lets `useChatLanguage` throw instead of falling back
 * to some language.
 */
const ChatLanguageContext = createContext<ChatLanguage | null>(null)

export function ChatLanguageProvider({locale, children}: PropsWithChildren<{locale: ChatLocale}>) {
  // Set before the children render: code outside of components needs the language, too.
  setChatLocale(locale)
  return (
    <ChatLanguageContext value={{locale, t: createChatTranslate(locale)}}>
      {children}
    </ChatLanguageContext>
  )
}

export function useChatLanguage(): ChatLanguage {
  const language = useContext(ChatLanguageContext)
  if (!language) throw new Error('useLanguage must be used within a LanguageProvider')
  return language
}

export const useChatTranslation = useChatLanguage
