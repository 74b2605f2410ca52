/*
 * ShowForm switches the view on and starts an unawaited task that switches it off after 1.5
 * seconds, while DisableForm can switch it off sooner.
 */
namespace Fenholt.Services;

/// <summary>Shows for a moment that no advert is available.</summary>
public sealed class NoInternetFormProvider : Component
{
    const int ShownFor = 1500; // ms

    public required SceneObject _noInternetFormView;

    public void ShowForm()
    {
        _noInternetFormView.SetActive(true);
        World.Tasks.Forget(HideSoon());
    }

    public void DisableForm() => _noInternetFormView.SetActive(false);

    async Task HideSoon()
    {
        await World.Tasks.Delay(ShownFor, this);
        DisableForm();
    }
}
