namespace Fenholt.Story;

static class TutorialPigs
{
    /// <summary>The woodcutter below an object that is nearest to the hero.</summary>
    public static WoodCutterObject? FindNearest(this RecruitmentSystem squad, SceneObject pigs) =>
        pigs.GetAllBelow<WoodCutterObject>().MinBy(pig => Vector3.Distance(pig.Position, squad.Position));
}
