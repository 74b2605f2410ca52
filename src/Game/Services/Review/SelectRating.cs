/*
 * Gives the star buttons the ratings from 1 upwards. A click colours the row up to that star and
 * raises one event: OnOpenReview from three stars, OnCloseModal below.
 */
namespace Fenholt.Services;

/// <summary>A row of stars with which the player rates the game.</summary>
public sealed class SelectRating : Component
{
    const int LeastForReview = 3;

    public Color defaultColor = Color.White;
    public Color selectColor = Color.Hex("#ffeb04");
    public Button[] starButtons = [];

    public event Action? OnCloseModal;
    public event Action? OnOpenReview;

    public void ChooseRating(int stars)
    {
        for (var i = 0; i < starButtons.Length; i++) starButtons[i].Require<Image>().Color = i < stars ? selectColor : defaultColor;
        (stars >= LeastForReview ? OnOpenReview : OnCloseModal)?.Invoke();
    }

    protected override void OnFirstRun()
    {
        for (var i = 0; i < starButtons.Length; i++)
        {
            // A new variable in each pass, because lambdas capturing i would share its final
            // value.
            var stars = i + 1;
            starButtons[i].onClick.AddListener(() => ChooseRating(stars));
        }
    }
}
