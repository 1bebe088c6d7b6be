namespace Engine;

/// <summary>Reads the value of one of the format's own words ("shapes", "rect") into the node of a template.</summary>
internal delegate void NodeWord(Node node, Doc value, ContentFile file);
