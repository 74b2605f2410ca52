/*
 * Passes existing components to the base installer; the interface sounds and the list of playing
 * sounds are eager, the fire sound is not.
 */
namespace Fenholt.Effects;

public sealed class SoundsPlayerInstaller(SoundsPlayer soundsPlayer) : Installer<SoundsPlayer>(soundsPlayer, isEager: true);

public sealed class CommonAudioManagerInstaller(CommonAudioManager commonAudioManager) : Installer<CommonAudioManager>(commonAudioManager);

public sealed class SoundInstaller(SoundGlobalSettings soundGlobalSettings) : Installer<SoundGlobalSettings>(soundGlobalSettings, isEager: true);
