namespace Fenholt.Effects;

public sealed class SoundsPlayerInstaller : Installer
{
    public SoundsPlayer _soundsPlayer = null!;

    public override void InstallBindings() => Bindings.Bind(_soundsPlayer).Eagerly();
}

public sealed class CommonAudioManagerInstaller : Installer
{
    public CommonAudioManager _commonAudioManager = null!;

    public override void InstallBindings() => Bindings.Bind(_commonAudioManager);
}

public sealed class SoundInstaller : Installer
{
    public SoundGlobalSettings soundGlobalSettings = null!;

    public override void InstallBindings() => Bindings.Bind(soundGlobalSettings).Eagerly();
}
