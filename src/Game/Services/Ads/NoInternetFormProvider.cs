namespace Fenholt.Services;

/// <summary>Says for a moment that there is nothing to show.</summary>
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
