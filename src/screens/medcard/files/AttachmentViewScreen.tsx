/*
 * Gets a record's file onto the device through useAttachmentFile and shows the copy: PDFs and
 * pictures inside the app, other kinds as a name with a button that hands the file on. The route's
 * params go through a keyed wrapper into Attachment, which draws whatever state the hook tells.
 * The same state decides whether the header has its save and share buttons. A viewer that reports
 * an error is replaced by a message, and its retry leads back to the hook, which downloads the
 * file again.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons'
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import {BorderlessButton, DataLoadingError, GradientButton, Image, Loader} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useFileSource} from '@/platform/files'
import {PdfView} from '@/primitives/pdfView'
import {reach} from '@/primitives/reach'
import {type AttachmentViewParams, useNavigation, useRoute} from '@/scenes'
import {AppText, createStylesHook, rem, TavIcon, theme} from '@/theme'
import {getDocType} from '@/utils/files'
import {getExpectedCachePath} from './fileCache'
import {useAttachmentFile} from './useAttachmentFile'

/** A file of a medical record. */
export function AttachmentViewScreen() {
  const {params} = useRoute<'AttachmentView'>()
  // The key is the path of the copy, which leaves the token out. An address that differs just in
  // its token keeps the state, while another file begins without the progress, error or copy of
  // the former one.
  return <Attachment key={getExpectedCachePath(params.fileUrl, params.fileExtension)} {...params} />
}

function Attachment({fileUrl, fileName, fileExtension}: AttachmentViewParams) {
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const file = useAttachmentFile({fileUrl, fileName, fileExtension})
  const {cachedFileUri, isDownloading, progress, error, retry, handleDownload, handleShare} = file
  const navigation = useNavigation()
  const hasCopy = !!cachedFileUri

  // Both handlers need the copy, so the buttons are there only with one. The handlers close over
  // cachedFileUri and belong to the dependencies: a pair from before the download would return
  // early, having seen no copy.
  useEffect(() => {
    navigation.setOptions({
      headerRight: hasCopy
        ? () => <FileButtons onSave={handleDownload} onShare={handleShare} />
        : undefined,
    })
  }, [navigation, hasCopy, handleDownload, handleShare])

  // Each state from the hook replaces the one before, so progress, a failure and a copy don't mix.
  // Until the hook has looked for a copy there is none of them, and the screen stays blank.
  const content = () => {
    if (isDownloading) {
      return (
        <>
          <Loader bare />
          <AppText>{progress}%</AppText>
        </>
      )
    }
    if (error) return <DataLoadingError text={error} onRetry={retry} />
    if (!cachedFileUri) return null
    const kind = getDocType(fileExtension)
    if (kind === 'pdf' || kind === 'image') {
      return <FileView kind={kind} address={cachedFileUri} onRetry={retry} />
    }
    return <OtherFile name={fileName} extension={fileExtension} onShare={handleShare} />
  }
  return <View style={[styles.screen, {paddingBottom: bottom}]}>{content()}</View>
}

interface FileButtonsProps {
  onSave: () => void
  onShare: () => void
}

/**
 * The icons carry no text, so each button needs a label for screen readers.
 */
function FileButtons({onSave, onShare}: FileButtonsProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <View style={styles.buttons}>
      <BorderlessButton accessibilityLabel={t('common.save')} onPress={onSave} style={reach(10)}>
        <MaterialIcons name="file-download" style={styles.headerIcon} />
      </BorderlessButton>
      <BorderlessButton
        accessibilityLabel={t('accessibility.share')}
        onPress={onShare}
        style={reach(10)}
      >
        <MaterialIcons name="share" style={styles.headerIcon} />
      </BorderlessButton>
    </View>
  )
}

interface FileViewProps {
  kind: 'pdf' | 'image'
  /**
   * The copy on this device, not the clinic's address with its token.
   */
  address: string
  /**
   * Counts the copy as damaged, so the file is downloaded again and not just read from the same
   * path.
   */
  onRetry: () => void
}

/** A file of a kind that the app can show by itself. It may be damaged. */
function FileView({kind, address, onRetry}: FileViewProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  // Isn't set back here. Retrying empties the hook's state, so content() returns null and this
  // component goes away; the next one starts with false, even when the new copy has the same path.
  const [hasFailed, setHasFailed] = useState(false)
  const fail = () => setHasFailed(true)

  if (!hasFailed) {
    return kind === 'image' ? (
      <Picture address={address} onError={fail} />
    ) : (
      <PdfView
        address={address}
        loading={<Loader fill />}
        pageGap={16}
        onError={fail}
        style={[styles.fill, styles.pages]}
      />
    )
  }
  return (
    <View style={styles.message}>
      <AppText align="center" role="alert">
        {t('errors.downloadFileError')}
      </AppText>
      <GradientButton onPress={onRetry}>{t('errors.retry')}</GradientButton>
    </View>
  )
}

/**
 * A component of its own, because useFileSource is a hook and can't be called just in the picture
 * branch of FileView.
 */
function Picture({address, onError}: {address: string; onError: () => void}) {
  const styles = useStyles()
  const source = useFileSource(address)
  return (
    // A cached picture would stay after the copy is deleted, and show for another clinic's file of that name.
    <Image
      source={source}
      cachePolicy="none"
      contentFit="contain"
      onError={onError}
      style={styles.fill}
    />
  )
}

interface OtherFileProps {
  /**
   * Shown as it stands if it has a dot, otherwise with the extension joined on: `scan` and `.docx`
   * give `scan.docx`.
   */
  name: string
  /**
   * Has to bring its own dot, as nothing is put between it and the name.
   */
  extension: string
  onShare: () => void
}

/** A file of a kind that only other apps can show. */
function OtherFile({name, extension, onShare}: OtherFileProps) {
  const styles = useStyles()
  return (
    <View style={styles.message}>
      <View style={styles.file}>
        <TavIcon name="chat-attachment" style={styles.icon} />
        <AppText type="bodySecondary" align="center" style={styles.name}>
          {name.includes('.') ? name : `${name}${extension}`}
        </AppText>
      </View>
      <GradientButton onPress={onShare}>Сохранить или поделиться</GradientButton>
    </View>
  )
}

const useStyles = createStylesHook(colors => ({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: rem(16)},
  message: {width: '100%', alignItems: 'center', gap: rem(16), padding: theme.screenHSpace},
  fill: {flex: 1, width: '100%'},
  // So that the edges of white pages can be seen.
  pages: {backgroundColor: colors.extraLightGrey},
  buttons: {flexDirection: 'row', gap: rem(20), paddingRight: theme.screenHSpace},
  headerIcon: {fontSize: rem(24), color: colors.basedBlue},
  file: {flexDirection: 'row', alignItems: 'center', gap: rem(8)},
  icon: {fontSize: rem(20), color: colors.basedBlue},
  name: {flexShrink: 1},
}))
