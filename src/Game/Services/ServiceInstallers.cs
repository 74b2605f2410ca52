/*
 * Registers services with the injection container. Some installers bind a type, others an object
 * that already exists, such as a form or a component. NotificationInstaller also starts its
 * service at its first run, with the manager that was injected into it.
 */
namespace Fenholt.Services;

public sealed class AgeFormInstaller : Installer
{
    /// <summary>
    /// Must be one of the two kinds handled below, as the cast throws for any other form.
    /// </summary>
    public required AgeForm _ageForm;

    public override void InstallBindings()
    {
        // Some components inject the concrete type.
        if (_ageForm is AgeFormWithButtons buttons) Bindings.Bind(buttons).As<AgeForm>();
        else Bindings.Bind((AgeFormWithNumberSelector)_ageForm).As<AgeForm>();
    }
}

public sealed class GDPRFormInstaller(GDPRForm form) : Installer<GDPRForm>(form);

public sealed class PoliciesDataInstaller : Installer
{
    public PoliciesData _policiesData = new();

    public override void InstallBindings() => Bindings.Bind(_policiesData);
}

public sealed class NoInternetFormProviderInstaller(NoInternetFormProvider formProvider) : Installer<NoInternetFormProvider>(formProvider);

public sealed class UserNetworkInfoProviderInstaller : Installer
{
    public override void InstallBindings()
    {
        Bindings.Bind<PublicIpProvider>().As<IIpProvider>();
        Bindings.Bind<GeoIpCountryCodeProvider>().As<ICountryCodeProvider>();
        Bindings.Bind<UserNetworkInfoProvider>();
    }
}

public sealed class IronSourceAdsControllerInstaller : Installer
{
    public override void InstallBindings() => Bindings.Bind<IronSourceAdsController>()
        .As<IAdsController>().As<IInterstitialAdsController>().As<IRewardedAdsController>().As<IBottomBannerAdsController>();
}

public sealed class AppRevenuStatsInstaller : Installer
{
    public override void InstallBindings()
    {
        // The provider is bound for AppRevenuStats alone, so another class that needs this
        // interface requires its own binding.
        Bindings.Bind<DummyRevenuThresholdProvider>().As<IRevenuThresholdProvider>().OnlyFor<AppRevenuStats>();
        Bindings.Bind<AppRevenuStats>().Eagerly();
    }
}

public sealed class RoutineRunnerInstaller : Installer
{
    /// <summary>
    /// The exclamation mark checks nothing, so a RoutineRunner has to exist below this object. It
    /// may be inactive.
    /// </summary>
    public override void InstallBindings() => Bindings.Bind<IRoutineRunner>(Object.GetBelow<RoutineRunner>(includeInactive: true)!);
}

public sealed class NotificationInstaller : Installer
{
    /// <summary>
    /// Held as the class, because INotificationManager does not offer Initialize.
    /// </summary>
    NotificationManager _manager = null!;

    [Inject]
    public void Construct(NotificationManager manager) => _manager = manager;

    public override void InstallBindings() => Bindings.Bind<NotificationManager>().AsAllInterfaces();

    /// <summary>
    /// Fulfils the manager's rule of one call at each start, so other code must not call Initialize
    /// again.
    /// </summary>
    protected override void OnFirstRun() => _manager.Initialize();
}
